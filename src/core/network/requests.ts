import type { NetworkRequest } from './makeNetworkCall'

export const get = (url: string): NetworkRequest => ({ method: 'GET', url })
export const post = (url: string, data?: unknown): NetworkRequest => ({ method: 'POST', url, data })
export const put = (url: string, data?: unknown): NetworkRequest => ({ method: 'PUT', url, data })

/** The placeholders `{beneId}` and `--minAmount--` are named `beneId` and `minAmount`. */
export type Bare<Word> = Word extends `{${infer Name}}` ? Name : Word extends `--${infer Name}--` ? Name : Word
export const bare = (word: string) => word.replace(/^(\{|--)(.*?)(\}|--)$/, '$2')

type Split<Text, Sign extends string> = Text extends `${infer First}${Sign}${infer Rest}`
  ? First | Split<Rest, Sign>
  : Text
/** The fixed segments of a path are in lower case and have no braces. */
type Slot<Segment> = Segment extends `{${string}}` ? Segment : Segment extends Lowercase<string> ? never : Segment
type Value<Pair> = Pair extends `${string}=${infer Word}` ? Word : never
type WordsOf<Path> = Bare<
  Path extends `${infer Address}?${infer Query}`
    ? Value<Split<Query, '&'>> | (Address extends `/${string}` ? Slot<Split<Address, '/'>> : never)
    : Slot<Split<Path, '/'>>
>

/**
 * Replaces the placeholders of a path: `fillPath(Endpoints.CARD_DETAILS_ENDPOINT, { ccNumber })`. A missing or unknown
 * placeholder doesn't compile.
 */
export function fillPath<Path extends string>(
  path: Path,
  values: [WordsOf<Path>] extends [never] ? never : Record<WordsOf<Path> & string, string | number | undefined>,
) {
  const given = new Map<string, string | number | undefined>(Object.entries(values))
  return path.replace(/([/=])([^/?&]+)/g, (whole, sign: string, word: string) =>
    given.has(bare(word)) ? sign + encodeURIComponent(given.get(bare(word)) ?? '') : whole,
  )
}
