/** For the `ref` of a very long list, which only a browser needs help with. */
export const steadyRows: ((list: object | null) => void) | undefined = undefined
