/** Users come back from the meeting with a click into this window. That must not cancel what they came back for. */
export const keepOpenOnPressOutside = (event: Event) => event.preventDefault();
