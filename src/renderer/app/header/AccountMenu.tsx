import { useTranslation } from "react-i18next";
import {
  Avatar,
  Button,
  DropdownMenu,
  DropdownMenuContent,
  DropdownMenuItem,
  DropdownMenuItemGroup,
  DropdownMenuSeparator,
  DropdownMenuTrigger,
  Icon,
  LineIcon,
  Text,
} from "../../design-system";
import { disconnectMeeting } from "../../session/actions";
import { orvelLogin, orvelLogout, useAuthStore } from "../../stores/authStore";

/** The sign-in view takes the whole window: a meeting that went on behind it could be neither followed nor left. */
function signOut(): void {
  disconnectMeeting();
  orvelLogout();
}

export function AccountMenu() {
  const { t } = useTranslation();
  const { signedIn, name, email } = useAuthStore(({ orvel }) => orvel);
  if (!signedIn) {
    return (
      <Button size="small" onClick={orvelLogin}>
        {t("account.signIn")}
        <LineIcon name="ExternalLink" size={14} />
      </Button>
    );
  }
  const displayName = name?.trim() || email || "";
  return (
    <DropdownMenu modal={false}>
      <DropdownMenuTrigger asChild>
        <button type="button" className="account-button" title={email || t("account.label")}>
          <Avatar variant="free" size="small" displayName={displayName} aria-hidden />
          <span className="sr-only">{t("account.label")}</span>
        </button>
      </DropdownMenuTrigger>
      <DropdownMenuContent align="end" side="bottom">
        <div className="account-menu-header">
          {name?.trim() && (
            <Text truncate dir="auto">
              {name}
            </Text>
          )}
          {email && (
            <Text variant="small" color="muted" truncate>
              {email}
            </Text>
          )}
        </div>
        <DropdownMenuSeparator />
        <DropdownMenuItem onSelect={signOut}>
          <DropdownMenuItemGroup>
            <Icon name="ArrowEndOnRectangle" size="tiny" />
            {t("account.signOut")}
          </DropdownMenuItemGroup>
        </DropdownMenuItem>
      </DropdownMenuContent>
    </DropdownMenu>
  );
}
