import { AccountGroup } from "./AccountGroup";
import { AppearanceGroup } from "./AppearanceGroup";
import { AudioGroup } from "./AudioGroup";
import { DiduvStyleGroup } from "./DiduvStyleGroup";
import { LanguageGroup } from "./LanguageGroup";
import { NotificationsGroup } from "./NotificationsGroup";
import { SubtitleGroup } from "./SubtitleGroup";

export const GeneralTab = () => (
  <>
    <LanguageGroup />
    <NotificationsGroup />
    <AppearanceGroup />
    <AudioGroup />
    <DiduvStyleGroup />
    <SubtitleGroup />
    <AccountGroup />
  </>
);
