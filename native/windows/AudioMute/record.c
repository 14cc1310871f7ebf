#include "record.h"
#include <stdio.h>
#include <stdlib.h>
#include <string.h>
#include <wchar.h>

#define NOBODY_ELSE 0

static BOOL findFolder(wchar_t *folder) {
  wchar_t data[MAX_PATH];
  DWORD length = GetEnvironmentVariableW(L"LOCALAPPDATA", data, MAX_PATH);
  if (!length || length > MAX_PATH - 80) return FALSE;
  swprintf(folder, MAX_PATH, L"%ls\\Orvel Diduv", data);
  CreateDirectoryW(folder, NULL);
  wcscat(folder, L"\\muted");
  return CreateDirectoryW(folder, NULL) || GetLastError() == ERROR_ALREADY_EXISTS;
}

static void addSession(Record *record, const wchar_t *id, Muting muting) {
  record->sessions = realloc(record->sessions, (record->count + 1) * sizeof *record->sessions);
  record->sessions[record->count++] = (RecordedSession){.id = _wcsdup(id), .muting = muting};
}

/* The sessions stand one after the other: when each was muted, and its id with a 0 at its end. */
static void readSessions(Record *record) {
  DWORD size = GetFileSize(record->file, NULL), read = 0;
  char *content = calloc(size + sizeof(Muting) + sizeof(wchar_t), 1);
  ReadFile(record->file, content, size, &read, NULL);
  for (char *at = content; at < content + read;) {
    Muting muting;
    memcpy(&muting, at, sizeof muting);
    const wchar_t *id = (wchar_t *)(at + sizeof muting);
    if (*id) addSession(record, id, muting);
    at = (char *)(id + wcslen(id) + 1);
  }
  free(content);
}

static BOOL writeAll(HANDLE file, const void *data, size_t size) {
  DWORD written;
  return WriteFile(file, data, (DWORD)size, &written, NULL) && written == size;
}

static BOOL writeSessions(const Record *record) {
  SetFilePointer(record->file, 0, NULL, FILE_BEGIN);
  for (size_t i = 0; i < record->count; i++) {
    const RecordedSession *session = &record->sessions[i];
    if (!writeAll(record->file, &session->muting, sizeof session->muting)) return FALSE;
    if (!writeAll(record->file, session->id, (wcslen(session->id) + 1) * sizeof *session->id)) return FALSE;
  }
  return SetEndOfFile(record->file);
}

static Record openFile(const wchar_t *path, DWORD disposition) {
  Record record = {.sessions = NULL, .count = 0};
  DWORD access = GENERIC_READ | GENERIC_WRITE | DELETE;
  record.file = CreateFileW(path, access, NOBODY_ELSE, NULL, disposition, FILE_FLAG_WRITE_THROUGH, NULL);
  if (record.file != INVALID_HANDLE_VALUE) readSessions(&record);
  return record;
}

BOOL forEachAbandoned(void (*use)(Record *record, void *context), void *context) {
  wchar_t folder[MAX_PATH], path[MAX_PATH];
  if (!findFolder(folder)) return FALSE;
  swprintf(path, MAX_PATH, L"%ls\\*", folder);
  WIN32_FIND_DATAW entry;
  HANDLE search = FindFirstFileW(path, &entry);
  if (search == INVALID_HANDLE_VALUE) return FALSE;
  BOOL anyRemains = FALSE;
  do {
    if (entry.dwFileAttributes & FILE_ATTRIBUTE_DIRECTORY) continue;
    swprintf(path, MAX_PATH, L"%ls\\%ls", folder, entry.cFileName);
    Record record = openFile(path, OPEN_EXISTING);
    if (record.file != INVALID_HANDLE_VALUE) use(&record, context);
    anyRemains = anyRemains || record.file == INVALID_HANDLE_VALUE || record.count > 0;
    closeRecord(&record);
  } while (FindNextFileW(search, &entry));
  FindClose(search);
  return anyRemains;
}

/* Another helper, which finds the abandoned record, would bring back what this one mutes. */
static void inherit(Record *abandoned, void *heir) {
  for (size_t i = 0; i < abandoned->count; i++) {
    if (!recordSession(heir, abandoned->sessions[i].id, abandoned->sessions[i].muting)) return;
    abandoned->sessions[i].isFound = TRUE;
  }
  forgetHeard(abandoned);
}

Record openRecord(void) {
  wchar_t folder[MAX_PATH], path[MAX_PATH];
  if (!findFolder(folder)) return (Record){.file = INVALID_HANDLE_VALUE};
  swprintf(path, MAX_PATH, L"%ls\\%lu", folder, GetCurrentProcessId());
  Record record = openFile(path, OPEN_ALWAYS);
  if (record.file != INVALID_HANDLE_VALUE) forEachAbandoned(inherit, &record);
  return record;
}

RecordedSession *findRecorded(const Record *record, const wchar_t *id) {
  for (size_t i = 0; i < record->count; i++) {
    if (wcscmp(record->sessions[i].id, id) == 0) return &record->sessions[i];
  }
  return NULL;
}

BOOL recordSession(Record *record, const wchar_t *id, Muting muting) {
  if (record->file == INVALID_HANDLE_VALUE) return FALSE;
  RecordedSession *recorded = findRecorded(record, id);
  if (recorded) recorded->muting = muting;
  else addSession(record, id, muting);
  return writeSessions(record);
}

void forgetHeard(Record *record) {
  size_t kept = 0;
  for (size_t i = 0; i < record->count; i++) {
    RecordedSession session = record->sessions[i];
    if (session.isFound && !session.isMuted) free(session.id);
    else record->sessions[kept++] = (RecordedSession){.id = session.id, .muting = session.muting};
  }
  BOOL hasChanged = kept < record->count;
  record->count = kept;
  if (hasChanged) writeSessions(record);
}

void closeRecord(Record *record) {
  if (record->file == INVALID_HANDLE_VALUE) return;
  FILE_DISPOSITION_INFO ends = {.DeleteFile = record->count == 0};
  SetFileInformationByHandle(record->file, FileDispositionInfo, &ends, sizeof ends);
  CloseHandle(record->file);
  while (record->count) free(record->sessions[--record->count].id);
  free(record->sessions);
}
