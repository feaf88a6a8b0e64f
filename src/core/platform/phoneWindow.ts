import type * as Iphone from './phoneWindow.ios'

// Android and browsers keep their own windows apart from the app's; `phoneWindow.ios.ts` tells what an iPhone needs.

let open = 0

export const openPhoneWindow: typeof Iphone.openPhoneWindow = async (ask) => {
  open++
  try {
    return await ask()
  } finally {
    open--
  }
}

/** Whether the camera, a question of the phone's or the like lies over the app. */
export const isPhoneInFront: typeof Iphone.isPhoneInFront = () => open > 0
export const noteTouch: typeof Iphone.noteTouch | undefined = undefined
export const nextTouch: typeof Iphone.nextTouch = async () => undefined
