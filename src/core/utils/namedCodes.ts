/** An object with these names as its keys and its values. */
export const namedCodes = <const Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { [Code in Name]: Code }
