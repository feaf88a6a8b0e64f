import type * as Iphone from './windowStack.ios'

export const canStack: boolean = true
export const onceGone: typeof Iphone.onceGone = (callback) => callback()
