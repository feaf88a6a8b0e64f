// The app loads single parts of the library, which carries no types for them.
declare module 'node-forge/lib/forge' {
  import type forge from 'node-forge'
  const parts: typeof forge
  export default parts
}
declare module 'node-forge/lib/rsa'
declare module 'node-forge/lib/sha256'
