export * from '@/core/components/sheets/family'
export { BottomSheet } from './BottomSheet'
export { ModalInfoHeader } from './ModalInfoHeader'
export { ThemeSelection } from './ThemeSelection'
