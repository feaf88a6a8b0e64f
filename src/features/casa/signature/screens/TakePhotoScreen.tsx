import { useState } from 'react'
import { FileUploadPicker, FileUploadType, InfoMessageRow, Page, type PickedFile } from '@/core/components'
import { getBase64FromFormData } from '@/core/files/files'
import { useTexts } from '@/core/i18n/useTexts'
import {
  ROUTE_SIGNATURE_CPATURE_PHOTO_INTRO,
  ROUTE_SIGNATURE_CPATURE_VIEW_SIGNATURE,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'

type Props = ScreenProps<typeof ROUTE_SIGNATURE_CPATURE_PHOTO_INTRO>

export default function TakePhotoScreen({ navigation, route: { params } }: Props) {
  const text = useTexts('codes.oza.signatureCapture.takePhoto')
  const [file, setFile] = useState<PickedFile>()
  const [isUnread, setIsUnread] = useState(false)
  const goOn = async () => {
    const signature = file && (await getBase64FromFormData(file))
    if (signature)
      navigation.navigate(ROUTE_SIGNATURE_CPATURE_VIEW_SIGNATURE, { ...params, signature, isFromTakePhoto: true })
    else setIsUnread(true)
  }
  const take = (picked?: PickedFile) => {
    setFile(picked)
    setIsUnread(false)
  }
  return (
    <Page
      title={text('header')}
      progress={0.25}
      heading={text('main')}
      intro={text('desc')}
      action={{ label: text('button'), onPress: goOn, disabled: !file }}
    >
      <FileUploadPicker
        type={FileUploadType.IMAGE}
        title={text('fileUploadMain')}
        subtitle={text('fileUploadDes')}
        compressionProps={{ maxWidth: 1024, maxHeight: 1024, quality: 95 }}
        onSelect={take}
        onRemove={() => take()}
      />
      <InfoMessageRow infoMessage={text(isUnread ? 'unread' : 'banner')} />
    </Page>
  )
}
