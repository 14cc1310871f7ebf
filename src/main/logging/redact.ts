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
  // The rest of a masked token, which was percent-encoded until now.
  String.raw`()\*{3}${TOKEN}+`,
].map((rule) => new RegExp(rule, "gi"));

/** Masks tokens and meeting passwords. */
export const redact = (text: string): string => maskEncoded(text, maskSecrets);

/** The same for a text in which nothing is percent-encoded. */
export function maskSecrets(text: string): string {
  return RULES.reduce((masked, rule) => masked.replace(rule, "$1***"), text);
}

/** An address within an address is encoded, and each redirect encodes it once more. */
const MAX_ENCODINGS = 3;

/** Masks a text, also what is percent-encoded in it. It stays encoded when there is nothing to mask. */
export function maskEncoded(text: string, mask: (plain: string) => string, encodings = MAX_ENCODINGS): string {
  const masked = mask(text);
  if (encodings === 0 || !masked.includes("%")) return masked;
  // Without control characters: a line break could fake a line of the log.
  const decoded = masked.replace(/%([2-6][\da-f]|7[\da-e])/gi, (_, code) => String.fromCharCode(Number(`0x${code}`)));
  const maskedToo = maskEncoded(decoded, mask, encodings - 1);
  return maskedToo === decoded ? masked : maskedToo;
}
