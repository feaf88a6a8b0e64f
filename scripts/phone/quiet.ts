/** What the scripts of the app see of the phone around them, or of the globals that they run with. */
// oxlint-disable-next-line typescript/no-explicit-any
export type World = Record<string, any>

/** An object whose members do nothing except for the given ones; so do objects constructed with it. */
export const quiet = (known: World = {}): World =>
  new Proxy({ addListener: () => ({ remove() {} }), then: undefined, ...known } as World, {
    get: (all, name: string) => (name in all ? all[name] : doNothing),
  })
function doNothing() {
  return new.target && quiet()
}
export const constants = (values: object) => quiet({ getConstants: () => values })
