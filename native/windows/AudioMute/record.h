#pragma once
#include <windows.h>

/*
 * The sessions that this helper has muted, in a file. Windows remembers a muted application, also when the helper was
 * killed, the user has logged out or the headset is unplugged. So a session is written down before it is muted, and
 * stays there until it was found again and has its sound back.
 *
 * The file is open to nobody else while its helper runs: whoever can open it knows that the helper is gone.
 */
typedef struct {
  wchar_t *id;
  /* Of the last look at all sessions: it has turned up, and something of it is still to be muted. */
  BOOL isFound;
  BOOL isMuted;
} RecordedSession;

typedef struct {
  HANDLE file;
  RecordedSession *sessions;
  size_t count;
} Record;

/* This helper's own record, which begins with what earlier ones have left behind. */
Record openRecord(void);

/* Shows each record that was left behind, and keeps what remains of it afterwards. Answers whether there is any then. */
BOOL forEachAbandoned(void (*use)(Record *record, void *context), void *context);

/* NULL for a session that this helper hasn't muted. */
RecordedSession *findRecorded(const Record *record, const wchar_t *id);

/* False when it can't be written; then the session must not be muted. */
BOOL recordSession(Record *record, const wchar_t *id);

/* Strikes out what has turned up and is heard again. Several applications may share a session's id, so this can only be
   told after a look at all. */
void forgetHeard(Record *record);

/* Leaves the file behind while it holds anything. */
void closeRecord(Record *record);
