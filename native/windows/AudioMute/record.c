#include "record.h"
#include <stdio.h>
#include <stdlib.h>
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

static void addId(Record *record, const wchar_t *id) {
  record->sessions = realloc(record->sessions, (record->count + 1) * sizeof *record->sessions);
  record->sessions[record->count++] = (RecordedSession){.id = _wcsdup(id)};
}

/* The ids stand one after the other, each with a 0 at its end. */
static void readIds(Record *record) {
  DWORD size = GetFileSize(record->file, NULL), read = 0;
  wchar_t *text = calloc(size + sizeof *text, 1);
  ReadFile(record->file, text, size, &read, NULL);
  for (wchar_t *at = text; (char *)at < (char *)text + read; at += wcslen(at) + 1) {
    if (*at) addId(record, at);
  }
  free(text);
}

static BOOL writeIds(const Record *record) {
  SetFilePointer(record->file, 0, NULL, FILE_BEGIN);
  for (size_t i = 0; i < record->count; i++) {
    const wchar_t *id = record->sessions[i].id;
    DWORD size = (DWORD)((wcslen(id) + 1) * sizeof *id), written;
    if (!WriteFile(record->file, id, size, &written, NULL) || written != size) return FALSE;
  }
  return SetEndOfFile(record->file);
}

static Record openFile(const wchar_t *path, DWORD disposition) {
  Record record = {.sessions = NULL, .count = 0};
  DWORD access = GENERIC_READ | GENERIC_WRITE | DELETE;
  record.file = CreateFileW(path, access, NOBODY_ELSE, NULL, disposition, FILE_FLAG_WRITE_THROUGH, NULL);
  if (record.file != INVALID_HANDLE_VALUE) readIds(&record);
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
    if (!recordSession(heir, abandoned->sessions[i].id)) return;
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

BOOL recordSession(Record *record, const wchar_t *id) {
  if (record->file == INVALID_HANDLE_VALUE) return FALSE;
  if (findRecorded(record, id)) return TRUE;
  addId(record, id);
  return writeIds(record);
}

void forgetHeard(Record *record) {
  size_t kept = 0;
  for (size_t i = 0; i < record->count; i++) {
    RecordedSession session = record->sessions[i];
    if (session.isFound && !session.isMuted) free(session.id);
    else record->sessions[kept++] = (RecordedSession){.id = session.id};
  }
  BOOL hasChanged = kept < record->count;
  record->count = kept;
  if (hasChanged) writeIds(record);
}

void closeRecord(Record *record) {
  if (record->file == INVALID_HANDLE_VALUE) return;
  FILE_DISPOSITION_INFO ends = {.DeleteFile = record->count == 0};
  SetFileInformationByHandle(record->file, FileDispositionInfo, &ends, sizeof ends);
  CloseHandle(record->file);
  while (record->count) free(record->sessions[--record->count].id);
  free(record->sessions);
}
