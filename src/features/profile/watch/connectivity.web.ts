import type * as Phone from './connectivity'

export const isWatchPaired: typeof Phone.isWatchPaired = async () => false
export const isWatchAppInstalled: typeof Phone.isWatchAppInstalled = async () => false
export const subscribeToWatch: typeof Phone.subscribeToWatch = () => () => undefined
export const sendToWatch: typeof Phone.sendToWatch = async () => undefined
