import { SignInStep } from "../onboarding/SignInStep";
import { orvelLogin } from "../stores/authStore";
import { CenteredScreen } from "./CenteredScreen";

export const LoginView = () => (
  <CenteredScreen>
    <SignInStep onStartOrvelLogin={orvelLogin} />
  </CenteredScreen>
);
