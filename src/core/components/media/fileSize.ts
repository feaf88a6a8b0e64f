import { File } from 'expo-file-system'

/** The size of a file in bytes. */
export const fileSizeOf = async (uri: string): Promise<number> => new File(uri).size ?? 0
