import type * as Phone from './screenReader'

export const isScreenReaderOn: typeof Phone.isScreenReaderOn = () => false
export const announce: typeof Phone.announce = undefined

export const startReadingAt: typeof Phone.startReadingAt = (view) => {
  const element = view as unknown as HTMLElement
  if (document.activeElement?.matches('input, textarea, select, iframe')) return
  element.tabIndex = -1
  element.style.outline = 'none'
  element.focus({ preventScroll: true })
}
