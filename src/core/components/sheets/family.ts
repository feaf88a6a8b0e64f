import { later } from '@/core/utils/later'

export { AnimatedSlideUp } from './AnimatedSlideUp'
export { FullScreen } from './FullScreen'
export { LanguageSelection } from './LanguageSelection'
export { ModalInfoHeader } from './ModalInfoHeader'
export { SlideUp } from './SlideUp'
export { ThemeSelection } from './ThemeSelection'

// Its library is fetched by whoever draws it.
export const BottomSheet = later(async () => (await import('./BottomSheet')).BottomSheet)
