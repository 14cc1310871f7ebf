import type { Formality } from "../../common/meeting";
import { isCustomizationsEnabled } from "../customizations/gate";
import { clearsRemoteGlossaries } from "../customizations/rules";
import type { CustomizationsState } from "../customizations/state";
import { setSingleGlossary, useCustomizationsStore } from "../customizations/store";
import { checkGate } from "../gates/featureGates";
import { log } from "../observability/log";
import type { VcaState } from "../protocol/conference";
import {
  buildFormalityOptionValue,
  buildGlossaryConfigValue,
  chooseSpokenTermsId,
  DEFAULT_OPTION_VALUE,
  FORMALITY_OPTION_KEY,
  GLOSSARY_ID_OPTION,
  GLOSSARY_PRIORITY_OPTION,
  SESSION_STREAM_PROTOCOL_OPTION,
  SPOKEN_TERMS_ID_OPTION,
  STYLE_PROFILE_ID_OPTION,
} from "../protocol/participantOptions";
import { devSessionOverrideOptions, useDevSessionOverridesStore } from "../stores/devSessionOverrides";
import type { Session } from "./core";

const PROTOCOL_V2_GATE = "vca_protocol_v2";

type Options = Record<string, string>;

/** Sends the translation manager's glossaries, terms, style profile and formality, which hold for the whole meeting. */
export class Customizations {
  #spokenTermsId = "";
  /** What the backend was last left with, across meetings: only then does "none" need saying. */
  #lastAppliedGlossaryIds: string[] = [];
  #lastAppliedSpokenTermsId: string = DEFAULT_OPTION_VALUE;
  #lastSentConfig: string | null = null;
  /** The user wants no spoken terms, but the backend still names a list. */
  #clearsSpokenTerms = false;
  /** Asked once per connection, because a meeting's protocol can't change. */
  #protocolV2: boolean | null = null;
  readonly #unsubscribe: (() => void)[];

  constructor(private readonly session: Session<"client" | "environment" | "join" | "state">) {
    this.#unsubscribe = [
      useCustomizationsStore.subscribe((state, previous) => {
        if (emissionSliceKey(state) !== emissionSliceKey(previous)) this.applyVcaCustomizations();
      }),
      useDevSessionOverridesStore.subscribe(({ rows }, { rows: previous }) => {
        if (overridesKey(rows) !== overridesKey(previous)) this.applyVcaCustomizations();
      }),
    ];
  }

  forgetConnection(): void {
    this.sendAgain();
    this.#protocolV2 = null;
  }

  /** What was sent last may have been lost, or replaced by somebody else. */
  sendAgain(): void {
    this.#lastSentConfig = null;
  }

  /** Keeps the backend up to date with the translation manager's choices, frame by frame. */
  follow(frame: VcaState, previous: VcaState | null): void {
    if (!frame.isHost) return;
    const isNewHost = !previous?.isHost;
    if (isNewHost) this.sendAgain();
    if (isNewHost || frame.remoteSpokenTermsId === null) this.#clearsSpokenTerms = false;
    this.applyVcaCustomizations();
  }

  destroy(): void {
    for (const unsubscribe of this.#unsubscribe) unsubscribe();
  }

  setFormality(formality: Formality | null): void {
    log.info("Session", "Formality changed", { formality });
    this.session.state.update({ formality });
    this.applyVcaCustomizations();
  }

  setGlossaryId(id: string): void {
    log.info("Session", id.trim() ? "Glossary id set" : "Glossary id cleared");
    setSingleGlossary(id);
  }

  setSpokenTermsId(id: string): void {
    this.#spokenTermsId = id.trim();
    // Also a list that another manager has left behind.
    this.#clearsSpokenTerms = !this.#spokenTermsId && Boolean(this.session.join.lastFrame?.remoteSpokenTermsId);
    log.info("Session", this.#spokenTermsId ? "Spoken terms id set" : "Spoken terms id cleared");
    this.applyVcaCustomizations();
  }

  /** Sends the options in force, unless the backend has them already. Only the translation manager's count. */
  applyVcaCustomizations(): void {
    const { client, state, join } = this.session;
    if (!client?.isOpen() || state.current.phase === "idle" || !join.lastFrame?.isHost) return;
    const options = this.#options();
    if (Object.keys(options).length === 0 && this.#lastSentConfig === null) return;
    const config = JSON.stringify(Object.entries(options).sort());
    if (config === this.#lastSentConfig) return;
    this.#lastSentConfig = config;
    this.#logEmission(options);
    client.sendParticipantConfig(options);
  }

  #options(): Options {
    const customizations = useCustomizationsStore.getState();
    const { formality } = this.session.state.current;
    this.#protocolV2 ??= checkGate(PROTOCOL_V2_GATE);
    const { activeProfile, hasSettingsLoaded } = customizations;
    return {
      ...(this.#protocolV2 && { [SESSION_STREAM_PROTOCOL_OPTION]: "2" }),
      ...this.#glossaryOptions(customizations),
      ...this.#spokenTermsOptions(customizations),
      ...(isCustomizationsEnabled() &&
        hasSettingsLoaded && { [STYLE_PROFILE_ID_OPTION]: activeProfile?.id ?? DEFAULT_OPTION_VALUE }),
      ...(formality && { [FORMALITY_OPTION_KEY]: buildFormalityOptionValue(formality) }),
      ...(this.session.environment !== "prod" &&
        devSessionOverrideOptions(useDevSessionOverridesStore.getState().rows)),
    };
  }

  #glossaryOptions(customizations: CustomizationsState): Options {
    const { selectedGlossaryIds: ids, activeProfile } = customizations;
    const hadIds = this.#lastAppliedGlossaryIds.length > 0;
    this.#lastAppliedGlossaryIds = ids;
    if (ids.length === 0 && !hadIds && !clearsRemoteGlossaries(customizations)) return {};
    return {
      [GLOSSARY_ID_OPTION]: buildGlossaryConfigValue(ids),
      ...(ids.length > 1 && { [GLOSSARY_PRIORITY_OPTION]: String(activeProfile?.glossaryPriorityEnabled ?? false) }),
    };
  }

  #spokenTermsOptions({ activeProfile, profileSpokenTermsListId }: CustomizationsState): Options {
    const id = chooseSpokenTermsId(profileSpokenTermsListId, this.#spokenTermsId, activeProfile !== null);
    const hasJustGone = id === DEFAULT_OPTION_VALUE && this.#lastAppliedSpokenTermsId !== DEFAULT_OPTION_VALUE;
    this.#lastAppliedSpokenTermsId = id;
    const isWanted = this.#spokenTermsId !== "" || this.#clearsSpokenTerms || activeProfile !== null || hasJustGone;
    return isWanted ? { [SPOKEN_TERMS_ID_OPTION]: id } : {};
  }

  #logEmission(options: Options): void {
    const { activeProfile, selectedGlossaryIds } = useCustomizationsStore.getState();
    const say = (message: string, fields: Record<string, unknown>) => log.info("Customizations", message, fields);
    if (GLOSSARY_ID_OPTION in options) say("Selection emitted", { count: selectedGlossaryIds.length });
    if (SPOKEN_TERMS_ID_OPTION in options)
      say("Spoken terms emitted", {
        source: activeProfile ? "profile" : "user",
        hasList: options[SPOKEN_TERMS_ID_OPTION] !== DEFAULT_OPTION_VALUE,
      });
    if (STYLE_PROFILE_ID_OPTION in options)
      say("Style profile emitted", { hasProfile: options[STYLE_PROFILE_ID_OPTION] !== DEFAULT_OPTION_VALUE });
  }
}

/** Changes exactly when something changes that the backend is told. */
export function emissionSliceKey(state: CustomizationsState): string {
  const { selectedGlossaryIds, activeProfile, profileSpokenTermsListId, hasSettingsLoaded } = state;
  return JSON.stringify({
    selectedGlossaryIds,
    activeProfileId: activeProfile?.id ?? null,
    glossaryPriorityEnabled: activeProfile?.glossaryPriorityEnabled ?? null,
    profileSpokenTermsListId,
    hasSettingsLoaded,
    clearsRemote: clearsRemoteGlossaries(state),
  });
}

const overridesKey = (rows: Parameters<typeof devSessionOverrideOptions>[0]): string =>
  JSON.stringify(devSessionOverrideOptions(rows));
