import type * as Iphone from './phoneWindow.ios'

// On Android and in browsers, system windows don't interfere with the app's. `phoneWindow.ios.ts` explains iOS.

let openCount = 0

export const openPhoneWindow: typeof Iphone.openPhoneWindow = async (openWindow) => {
  openCount++
  try {
    return await openWindow()
  } finally {
    openCount--
  }
}

/** Whether a system window, such as the camera or a permission dialog, covers the app. */
export const isPhoneInFront: typeof Iphone.isPhoneInFront = () => openCount > 0
export const noteTouch: typeof Iphone.noteTouch | undefined = undefined
export const nextTouch: typeof Iphone.nextTouch = async () => undefined
