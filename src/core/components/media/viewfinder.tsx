import type { CameraType, PickedFile } from './pickerActions'

/** A phone has a camera screen of its own. */
export const openViewfinder: ((facing: CameraType) => Promise<PickedFile | undefined | 'noCamera'>) | undefined =
  undefined
