#pragma once
#include <windows.h>

/* Mutes what the arguments name, until the line "unmute" or the end of the input comes. Answers the exit code. */
int muteUntilAsked(int count, wchar_t **arguments);

/* Brings back the sound of everything that earlier helpers have left muted, as far as it is there now. Answers whether any
   record remains, also one that another helper has open. */
BOOL restoreAbandoned(void);
