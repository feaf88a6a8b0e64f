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

// Descends section by section: searching all keys for a prefix takes the compiler minutes.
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

/** The keys within a section, for helpers that add the section's name. */
export type KeyIn<Section extends string> = KeysOf<At<TextFile, Section>>

/** The sections within a section, for a component that renders several of them. */
export type SectionIn<Section extends string> = SectionsOf<At<TextFile, Section>>

export type Values = Record<string, unknown>

/**
 * A key with parts that are only known at run time. It must match one of `Known`, and its end must be known: otherwise
 * a mistyped key would compile, and be shown instead of a text.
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

/** Returns the text of a key. */
export type Translate<Key extends string = TextKey> = {
  (key: Key, values?: Values): string
  /** For a text that may be missing, e.g. that of an error code. `defaultValue` is shown instead. */
  (key: string, values: { defaultValue: string | undefined } & Values): string
  <Made extends string>(key: Key | MadeOfParts<Made, Key>, values?: Values): string
}

/**
 * Returns the texts of one section. Without `NoInfer`, the compiler would search all sections for a call that passes it
 * on.
 */
export type TextsOf<Section extends string> = Translate<NoInfer<KeyIn<Section>>>
