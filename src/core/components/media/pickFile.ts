import { getDocumentAsync } from 'expo-document-picker'
import {
  launchCameraAsync,
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker'
import { openPhoneWindow } from '@/core/platform/phoneWindow'
import { fileSizeOf } from './fileSize'
import {
  type CameraType,
  type FilePickerAction,
  FilePickerActions,
  type FileUploadType,
  type PickedFile,
  uploadTypes,
} from './pickerActions'
import { openViewfinder } from './viewfinder'

async function browse(type: FileUploadType): Promise<PickedFile | undefined> {
  const picked = await openPhoneWindow(() => getDocumentAsync({ type: uploadTypes[type].accepts }))
  const file = picked?.assets?.[0]
  return (
    file && {
      uri: file.uri,
      name: file.name,
      type: file.mimeType ?? '',
      fileSize: file.size || (await fileSizeOf(file.uri)),
    }
  )
}

/** How long a chosen photo may take to download, in milliseconds. */
const DOWNLOAD_TIMEOUT = 30_000

async function capture(action: FilePickerAction, cameraType: CameraType): Promise<PickedFile | undefined> {
  if (action === FilePickerActions.CAMERA && openViewfinder) {
    const photo = await openViewfinder(cameraType)
    // A computer without a camera offers its files instead.
    if (photo !== 'noCamera') return photo
  }
  const open = action === FilePickerActions.CAMERA ? launchCameraAsync : launchImageLibraryAsync
  const picked = await openPhoneWindow(
    () =>
      open({
        mediaTypes: ['images'],
        quality: 1,
        cameraType: cameraType as never,
        // By default an iPhone returns photos in a format of its own, which the bank doesn't accept.
        preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
      }),
    DOWNLOAD_TIMEOUT,
  )
  // A cancelled picker returns a result, too.
  if (!picked) throw new Error('The photo was not downloaded in time.')
  const photo = picked.assets?.[0]
  return (
    photo && {
      uri: photo.uri,
      name: photo.fileName ?? photo.uri.split('/').at(-1) ?? '',
      type: photo.mimeType ?? 'image/jpeg',
      fileSize: photo.fileSize || (await fileSizeOf(photo.uri)),
    }
  )
}

/**
 * Opens the phone's camera, photos or files. Resolves to undefined if the customer chooses nothing. The pickers aren't
 * loaded on demand, because browsers open a file dialog only right after the press.
 */
export const pickFile = (action: FilePickerAction, type: FileUploadType, cameraType: CameraType) =>
  action === FilePickerActions.FILES ? browse(type) : capture(action, cameraType)
