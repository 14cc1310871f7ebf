#pragma once
#include <wchar.h>

/* Mutes what the arguments name, until the line "unmute" or the end of the input comes. Answers the exit code. */
int muteUntilAsked(int count, wchar_t **arguments);

/* Brings back the sound of everything that killed helpers had muted, as far as it is there now. */
void restoreAbandoned(void);
