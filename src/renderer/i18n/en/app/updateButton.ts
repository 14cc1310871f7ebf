export const updateButton = {
  availableTitle: "Version {{version}} available",
  update: "Update",
  updating: "Updating {{percent}}%",
  readyTitle: "Version {{version}} ready",
  restart: "Restart to update",
  failedTitle: "Update failed: {{message}}",
} as const;
