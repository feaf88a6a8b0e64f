import type { TextFile } from '@/core/app/textFiles'

type PluralForm = 'zero' | 'one' | 'two' | 'few' | 'many' | 'other'
type Plain<Key extends string> = Key extends `${infer Name}_${PluralForm}` ? Name | Key : Key

/** The keys of texts, and of sections that have a general text. */
export type KeysOf<Texts> = Texts extends string | readonly unknown[]
  ? never
  : Texts extends object
    ? {
        [Key in keyof Texts & string]: Texts[Key] extends string
          ? Plain<Key>
          : `${Key}.${KeysOf<Texts[Key]>}` | (Texts[Key] extends { default: string } ? Key : never)
      }[keyof Texts & string]
    : never

type SectionsOf<Texts> = Texts extends string | readonly unknown[]
  ? never
  : Texts extends object
    ? {
        [Key in keyof Texts & string]: Texts[Key] extends string ? never : Key | `${Key}.${SectionsOf<Texts[Key]>}`
      }[keyof Texts & string]
    : never

// Found by going down the files: to search all keys for a beginning takes the compiler minutes.
type At<Texts, Section extends string> = Texts extends unknown
  ? Section extends keyof Texts
    ? Texts[Section]
    : Section extends `${infer Key}.${infer Rest}`
      ? Key extends keyof Texts
        ? At<Texts[Key], Rest>
        : never
      : never
  : never

export type TextKey = KeysOf<TextFile>

/** The keys of a section, for helpers that put the section before them. */
export type KeyIn<Section extends string> = KeysOf<At<TextFile, Section>>

/** The sections within a section, for a component that draws the same of several. */
export type SectionIn<Section extends string> = SectionsOf<At<TextFile, Section>>

export type Values = Record<string, unknown>

/**
 * A key of which some parts are known only when the app runs. One of `Known` has to fit it, and its end has to be known:
 * else a mistyped one would be shown as it is.
 */
type MadeOfParts<Key extends string, Known extends string> = [Extract<Known, Key>] extends [never]
  ? never
  : Key extends unknown
    ? string extends Key
      ? never
      : Record<never, never> extends Record<Key, 1>
        ? `${Key}x` extends Key
          ? never
          : Key
        : never
    : never

/** Gives the text of a key. */
export type Translate<Key extends string = TextKey> = {
  (key: Key, values?: Values): string
  /** A text that may be missing, such as that of a code of the bank, with what stands in its place. */
  (key: string, values: { defaultValue: string | undefined } & Values): string
  <Made extends string>(key: Key | MadeOfParts<Made, Key>, values?: Values): string
}

/** Gives the texts of one section. `NoInfer`, or a call that passes it on would search all sections for one that fits. */
export type TextsOf<Section extends string> = Translate<NoInfer<KeyIn<Section>>>
