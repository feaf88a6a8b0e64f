export const fileSizeOf = async (uri: string): Promise<number> => (await (await fetch(uri)).blob()).size
