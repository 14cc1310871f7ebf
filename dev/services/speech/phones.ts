export interface Sound {
  /** The three resonances that make a vowel what it is, in Hz, for a man's voice. */
  formants: readonly [number, number, number];
  /** How loud the voice is. */
  voice: number;
  /** How loud the hiss is, and where it lies. */
  noise: number;
  noiseHz?: number;
}

export interface Phone {
  sound: Sound;
  ms: number;
  stressed?: boolean;
  endsWord?: boolean;
}

const vowel = (...formants: Sound["formants"]): Sound => ({ formants, voice: 1, noise: 0 });
const soft = (...formants: Sound["formants"]): Sound => ({ formants, voice: 0.45, noise: 0 });
const hiss = (noiseHz: number, noise: number, voice = 0): Sound => ({
  formants: [320, 1500, 2500],
  voice,
  noise,
  noiseHz,
});
const SILENCE: Sound = { formants: [500, 1500, 2500], voice: 0, noise: 0 };
const MURMUR: Sound = { formants: [220, 1100, 2300], voice: 0.25, noise: 0 };

/** Sounds by letters, roughly as German and Spanish write them. Longer groups are looked up first. */
const VOWELS: Record<string, Sound> = {
  a: vowel(720, 1240, 2500),
  e: vowel(470, 1850, 2500),
  i: vowel(300, 2200, 2900),
  o: vowel(470, 880, 2450),
  u: vowel(330, 850, 2300),
  ä: vowel(580, 1750, 2500),
  ö: vowel(430, 1450, 2300),
  ü: vowel(300, 1750, 2200),
  y: vowel(300, 2100, 2800),
  ee: vowel(300, 2250, 2950),
  ie: vowel(300, 2200, 2900),
  oo: vowel(330, 900, 2300),
};
const CONSONANTS: Record<string, Sound> = {
  m: soft(250, 1000, 2200),
  n: soft(250, 1600, 2500),
  ñ: soft(250, 2100, 2800),
  l: soft(360, 1250, 2700),
  r: soft(430, 1200, 1700),
  w: soft(300, 750, 2200),
  j: soft(290, 2100, 2900),
  v: hiss(3600, 0.12, 0.35),
  z: hiss(5200, 0.25, 0.25),
  s: hiss(5200, 0.4),
  ß: hiss(5200, 0.4),
  c: hiss(4800, 0.3),
  x: hiss(4400, 0.3),
  f: hiss(3800, 0.18),
  h: hiss(1500, 0.12),
  ch: hiss(2200, 0.3),
  sch: hiss(2700, 0.4),
  sh: hiss(2700, 0.4),
  th: hiss(4600, 0.15, 0.15),
};
/** Closed lips or tongue, then a little burst at this frequency. */
const STOPS: Record<string, { burstHz: number; closed: Sound }> = {
  p: { burstHz: 900, closed: SILENCE },
  t: { burstHz: 3800, closed: SILENCE },
  k: { burstHz: 1900, closed: SILENCE },
  q: { burstHz: 1900, closed: SILENCE },
  b: { burstHz: 800, closed: MURMUR },
  d: { burstHz: 3200, closed: MURMUR },
  g: { burstHz: 1700, closed: MURMUR },
};
const PAUSES: Record<string, number> = { ",": 160, ";": 200, ":": 200, "–": 200, ".": 320, "!": 320, "?": 320 };
const GROUPS = /sch|ch|sh|th|ee|ie|oo|[a-zßñ]|[äöü]|[,;:–.!?]/g;

/** The sounds of a text, one after the other. */
export function phonesOf(text: string): Phone[] {
  return text
    .trim()
    .toLowerCase()
    .split(/\s+/)
    .flatMap((word) => phonesOfWord(word));
}

function phonesOfWord(word: string): Phone[] {
  // Accents of Spanish only tell the stress; German's umlauts are sounds of their own.
  const letters = word.normalize("NFD").replace(/([aou])\u0308/g, (_, letter) => UMLAUTS[letter]!);
  const groups = letters.replaceAll("n\u0303", "ñ").match(GROUPS) ?? [];
  const phones: Phone[] = [];
  for (const group of groups) {
    const stop = STOPS[group];
    if (VOWELS[group]) {
      const stressed = !phones.some((phone) => phone.stressed);
      phones.push({ sound: VOWELS[group], ms: stressed ? 112 : 84, stressed });
    } else if (CONSONANTS[group]) phones.push({ sound: CONSONANTS[group], ms: 62 });
    else if (stop) phones.push({ sound: stop.closed, ms: 44 }, { sound: hiss(stop.burstHz, 0.22), ms: 16 });
    else phones.push({ sound: SILENCE, ms: PAUSES[group] ?? 0 });
  }
  const last = phones.at(-1) ?? { sound: SILENCE, ms: 40 };
  return [...phones.slice(0, -1), { ...last, endsWord: true }];
}

const UMLAUTS: Record<string, string> = { a: "ä", o: "ö", u: "ü" };
