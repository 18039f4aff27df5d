// TypeScript allows these and Node has most of them, but the phones' engine (Hermes 260318099) has none.
// Tests run without them, so that what would fail on a phone fails here.
const TypedArray = Object.getPrototypeOf(Uint8Array);

const MISSING = [
  [Array.prototype, 'toSorted'],
  [Array, 'fromAsync'],
  [TypedArray.prototype, 'toSorted toReversed with'],
  [Map.prototype, 'getOrInsert getOrInsertComputed'],
  [WeakMap.prototype, 'getOrInsert getOrInsertComputed'],
  [RegExp, 'escape'],
  [RegExp.prototype, 'compile unicodeSets'],
  [JSON, 'rawJSON isRawJSON'],
  [String.prototype, 'anchor big blink bold fixed fontcolor fontsize italics link small strike sub sup'],
  [Uint8Array, 'fromBase64 fromHex'],
  [Uint8Array.prototype, 'toBase64 toHex setFromBase64 setFromHex'],
  [Intl, 'DisplayNames DurationFormat ListFormat Locale PluralRules RelativeTimeFormat Segmenter supportedValuesOf'],
];

for (const [owner, names] of MISSING) {
  for (const name of names.split(' ')) delete owner[name];
}
