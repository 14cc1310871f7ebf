import { useAuthStore } from "../stores/authStore";
import { SignIn } from "./SignIn";
import { StepLayout } from "./StepLayout";

interface SignInStepProps {
  onStartOrvelLogin: () => void;
  onBack?: () => void;
}

export function SignInStep({ onStartOrvelLogin, onBack }: SignInStepProps) {
  const isSignedIn = useAuthStore(({ orvel }) => orvel.signedIn);
  return <StepLayout onBack={onBack}>{!isSignedIn && <SignIn onStartOrvelLogin={onStartOrvelLogin} />}</StepLayout>;
}
