/** A button in the header. */
export const updateButton = {
  availableTitle: "Version {{version}} available",
  update: "Update",
  // The number may stand anywhere in the text.
  updating: "Updating {{percent}}%",
  readyTitle: "Version {{version}} ready",
  // A command: restart now, so that the update takes effect.
  restart: "Restart to update",
  // {{message}} is the system's own text, in English.
  failedTitle: "Update failed: {{message}}",
} as const;
