import { File } from 'expo-file-system'

/** A file's content as Base64 text; empty when it can't be read. */
export const getBase64EncodedData = (address: string): Promise<string> =>
  Promise.resolve()
    .then(() => new File(address).base64())
    .catch(() => '')
