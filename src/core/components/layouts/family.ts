export { Base } from './Base'
export { Scrollable } from './Scrollable'
export { StickyButtonLayout } from './StickyButtonLayout'
