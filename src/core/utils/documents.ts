/** How many sides of a document are captured. */
export const UploadIdType = { DOUBLE_SIDED: 'DOUBLE_SIDED', SINGLE: 'SINGLE' } as const

/** Whose documents the vault shows. */
export const DocVaultTabs = { PRIMARY: 'PRIMARY', JOINT: 'JOINT' } as const
