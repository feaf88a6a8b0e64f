import type * as Iphone from './onceGone.ios'

export const onceGone: typeof Iphone.onceGone = (goOn) => goOn()
