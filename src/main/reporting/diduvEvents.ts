import type { AudioLatencySample, ProductEvent } from "../../common/observability";

/** The event service's own names, with the version of each event's shape that it expects. */
const EVENT_VERSIONS = {
  diduv_meeting_opened: 1,
  diduv_bot_status_changed: 1,
  threshold_reached: 15,
  selection_changed: 15,
  toggle_changed: 13,
  flow_completed: 15,
  field_interaction: 7,
  form_submitted: 9,
  error_displayed: 15,
  element_click: 21,
  diduv_reconnect_attempted: 3,
  diduv_audio_playback_latency: 1,
} as const;

type EventName = keyof typeof EVENT_VERSIONS;

/** None for a name that the service doesn't know. */
export function eventVersion(name: string): number | undefined {
  return Object.hasOwn(EVENT_VERSIONS, name) ? EVENT_VERSIONS[name as EventName] : undefined;
}

export interface DiduvEventSpec {
  eventName: EventName;
  eventType: `EVENT_TYPE_${string}`;
  payload?: Record<string, unknown>;
  result?: "EVENT_RESULT_SUCCESS" | "EVENT_RESULT_FAILURE";
}

const event = (eventName: EventName, type: string, payload?: DiduvEventSpec["payload"]): DiduvEventSpec => ({
  eventName,
  eventType: `EVENT_TYPE_${type}`,
  // JSON leaves out members without a value.
  ...(payload && { payload }),
});

const flowCompleted = (flow_id: string, duration_ms?: number): DiduvEventSpec => ({
  ...event("flow_completed", "COMPLETE", { flow_id, duration_ms }),
  result: "EVENT_RESULT_SUCCESS",
});

/** Everything that the application tells of its use. No payload holds a free text. */
export const diduvEvents = {
  meetingOpened: () => event("diduv_meeting_opened", "OPEN"),
  botStatusChanged: (bot_status: string) => event("diduv_bot_status_changed", "CHANGE", { bot_status }),
  firstMessageArrived: () => event("threshold_reached", "TRIGGER", { threshold_id: "first_message_arrived", value: 1 }),
  translationLanguageChanged: (to_value: string, from_value: string) =>
    event("selection_changed", "CHANGE", { control_id: "translation_language", from_value, to_value }),
  translationRunningToggled: (enabled: boolean) => diduvEvents.controlToggled("translation_running", enabled),
  connectionEstablished: (durationMs?: number) => flowCompleted("vca_connection", durationMs),
  audioPipelineReady: (durationMs?: number) => flowCompleted("audio_pipeline_init", durationMs),
  fieldInteraction: (field_id: string, interaction_type: "EDITED" | "AUTO_FILLED") =>
    event("field_interaction", "CHANGE", { field_id, interaction_type }),
  formSubmitted: (form_id: string, errorCode?: string): DiduvEventSpec => ({
    ...event("form_submitted", "SUBMIT", { form_id, error_code: errorCode || undefined }),
    result: errorCode ? "EVENT_RESULT_FAILURE" : "EVENT_RESULT_SUCCESS",
  }),
  errorDisplayed: (error_code: string, contextId?: string) =>
    event("error_displayed", "ERROR", {
      error_code,
      // What the user read could hold anything.
      error_message: error_code,
      error_surface: "ERROR_SURFACE_INLINE",
      context_id: contextId || undefined,
    }),
  elementClick: (element_id: string) => event("element_click", "CLICK", { element_id }),
  reconnectAttempted: (initiator: "manual" | "auto", attempt_number?: number) =>
    event("diduv_reconnect_attempted", "CHANGE", {
      initiator: initiator === "manual" ? "RECONNECT_INITIATOR_MANUAL" : "RECONNECT_INITIATOR_AUTO",
      attempt_number,
    }),
  controlToggled: (control_id: string, enabled: boolean) => event("toggle_changed", "CHANGE", { control_id, enabled }),
  controlSelectionChanged: (control_id: string, to_value: string) =>
    event("selection_changed", "CHANGE", { control_id, to_value }),
  audioPlaybackLatency: ({ kind, captureToPlayMs, receiveToPlayMs }: AudioLatencySample) =>
    event("diduv_audio_playback_latency", "TRIGGER", {
      kind,
      capture_to_play_ms: captureToPlayMs,
      receive_to_play_ms: receiveToPlayMs,
    }),
};

/** What a page has reported, as the event service wants it. None for a kind that nobody knows. */
export function toDiduvEventSpec(reported: ProductEvent): DiduvEventSpec | undefined {
  switch (reported.kind) {
    case "fieldInteraction":
      return diduvEvents.fieldInteraction(reported.fieldId, reported.interactionType);
    case "formSubmitted":
      return diduvEvents.formSubmitted(reported.formId, reported.errorCode);
    case "errorDisplayed":
      return diduvEvents.errorDisplayed(reported.errorCode, reported.contextId);
    case "elementClick":
      return diduvEvents.elementClick(reported.elementId);
    case "reconnectAttempted":
      return diduvEvents.reconnectAttempted(reported.initiator, reported.attemptNumber);
    case "toggleChanged":
      return diduvEvents.controlToggled(reported.controlId, reported.enabled);
    case "selectionChanged":
      return diduvEvents.controlSelectionChanged(reported.controlId, reported.toValue);
    default:
      return undefined;
  }
}
