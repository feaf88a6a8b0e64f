export const endingOf = (reject: boolean) => (reject ? 'reject' : 'success')
