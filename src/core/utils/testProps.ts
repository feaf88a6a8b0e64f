export const testProps = (id: string | undefined) => ({ testID: id })
export const testPropsExtended = (id: string | undefined, suffix: string) => testProps(`${id ?? ''}${suffix}`)
