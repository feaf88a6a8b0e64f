export * from '@/core/components/containers/family'
export { AbsoluteBottomContainer } from './AbsoluteBottomContainer'
export { FullWidth } from './FullWidth'
export { ImageBackground } from './ImageBackground'
