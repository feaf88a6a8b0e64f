import type { CameraType, PickedFile } from './pickerActions'

/** Phones have a camera screen of their own. */
export const openViewfinder: ((facing: CameraType) => Promise<PickedFile | undefined | 'noCamera'>) | undefined =
  undefined
