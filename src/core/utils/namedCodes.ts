/** A table of codes whose text is their name. */
export const namedCodes = <const Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { [Code in Name]: Code }
