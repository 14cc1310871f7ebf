/** Tokens stand in plain text, in JSON and in JSON that was quoted once more, so a quote may have a backslash. */
const QUOTE = String.raw`(?:\\*")?`;
const ASSIGN = String.raw`${QUOTE}\s*[:=]\s*${QUOTE}`;
const TOKEN = String.raw`[A-Za-z0-9._\-+/=]`;

/** Each rule keeps its first group and masks what follows it. */
const RULES = [
  `(access[_-]?token${ASSIGN})${TOKEN}+`,
  `(id[_-]?token${ASSIGN})${TOKEN}+`,
  `(refresh[_-]?token${ASSIGN})${TOKEN}+`,
  String.raw`(Authorization${ASSIGN}Bearer\s+)${TOKEN}+`,
  // In an error's text a token may stand alone.
  String.raw`(\bBearer\s+)${TOKEN}{16,}`,
  String.raw`(\beyJ)[\w-]+\.[\w-]+\.${TOKEN}+`,
  `(participantToken${ASSIGN})${TOKEN}{8,}`,
  // Six characters and more: a presence marker such as "token=yes" stays readable.
  `((?<![A-Za-z0-9_])token${ASSIGN})${TOKEN}{6,}`,
  String.raw`([?&]pwd=)[^\s&"',]+`,
  // The engine quotes what it could not read: spoken words, titles, a piece of a token.
  "(Unexpected token )[^]{1,99}?(?= is not valid JSON)",
].map((rule) => new RegExp(rule, "gi"));

/** Masks tokens and meeting passwords. */
export function redact(text: string): string {
  return RULES.reduce((masked, rule) => masked.replace(rule, "$1***"), text);
}
