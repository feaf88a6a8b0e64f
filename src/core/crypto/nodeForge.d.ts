// The app imports single parts of the library, which has no types for them.
declare module 'node-forge/lib/forge' {
  import type forge from 'node-forge'
  type Padding = { md: forge.md.MessageDigest; seed: string }
  const parts: typeof forge & {
    pkcs1: { encode_rsa_oaep(key: forge.pki.rsa.PublicKey, message: string, padding: Padding): string }
  }
  export default parts
}
declare module 'node-forge/lib/rsa'
declare module 'node-forge/lib/sha256'
