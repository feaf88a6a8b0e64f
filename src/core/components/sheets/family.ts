export { AnimatedSlideUp } from './AnimatedSlideUp'
export { FullScreen } from './FullScreen'
export { LanguageSelection } from './LanguageSelection'
export { SlideUp } from './SlideUp'
