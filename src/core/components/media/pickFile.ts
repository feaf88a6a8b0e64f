import { getDocumentAsync } from 'expo-document-picker'
import {
  launchCameraAsync,
  launchImageLibraryAsync,
  UIImagePickerPreferredAssetRepresentationMode,
} from 'expo-image-picker'
import {
  type CameraType,
  type FilePickerAction,
  FilePickerActions,
  type FileUploadType,
  type PickedFile,
  uploadTypes,
} from './pickerActions'
import { openPhoneWindow } from '@/core/platform/phoneWindow'
import { openViewfinder } from './viewfinder'

async function browse(type: FileUploadType): Promise<PickedFile | undefined> {
  const picked = await openPhoneWindow(() => getDocumentAsync({ type: uploadTypes[type].accepts }))
  const file = picked?.assets?.[0]
  return file && { uri: file.uri, name: file.name, type: file.mimeType ?? '', fileSize: file.size ?? 0 }
}

/** How long a chosen photo may take to come from the network, in milliseconds. */
const PHOTO_COMES = 30_000

async function capture(action: FilePickerAction, cameraType: CameraType): Promise<PickedFile | undefined> {
  if (action === FilePickerActions.CAMERA && openViewfinder) {
    const photo = await openViewfinder(cameraType)
    // A computer without a camera offers its files.
    if (photo !== 'noCamera') return photo
  }
  const open = action === FilePickerActions.CAMERA ? launchCameraAsync : launchImageLibraryAsync
  const picked = await openPhoneWindow(
    () =>
      open({
        mediaTypes: ['images'],
        quality: 1,
        cameraType: cameraType as never,
        // An iPhone keeps its photos in a format of its own, which the bank doesn't take.
        preferredAssetRepresentationMode: UIImagePickerPreferredAssetRepresentationMode.Compatible,
      }),
    PHOTO_COMES,
  )
  const photo = picked?.assets?.[0]
  return (
    photo && {
      uri: photo.uri,
      name: photo.fileName ?? photo.uri.split('/').at(-1) ?? '',
      type: photo.mimeType ?? 'image/jpeg',
      fileSize: photo.fileSize ?? 0,
    }
  )
}

/**
 * Opens the phone's camera, photos or files; gives nothing when the customer leaves without a choice.
 * A browser opens its chooser only right after the press, so the pickers are not fetched on demand.
 */
export const pickFile = (action: FilePickerAction, type: FileUploadType, cameraType: CameraType) =>
  action === FilePickerActions.FILES ? browse(type) : capture(action, cameraType)
