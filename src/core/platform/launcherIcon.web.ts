/** A browser's page has no launcher icon. */
export const changeIcon = async (_name: string): Promise<void> => {}
