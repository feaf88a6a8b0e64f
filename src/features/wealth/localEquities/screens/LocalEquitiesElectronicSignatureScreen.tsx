import { useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { Button, FileUploadPicker, InfoMessageRow, Loader, Text } from '@/core/components'
import { radius } from '@/core/components/scales'
import type { LocalFile } from '@/core/files/fileTypes'
import { useTexts } from '@/core/i18n/useTexts'
import {
  ROUTE_LOCAL_EQUITIES_ELECTRONIC_SIGNATURE_SCREEN,
  ROUTE_LOCAL_EQUITIES_TRADE_ACCOUNT,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { useTheme } from '@/core/theme/theme'
import { Step } from '../components/Step'
import { getSignature } from '../state'
import { usePostSignature } from '../usePostSignature'

/** Alternatives to drawing a signature: the one from an earlier visit, or a photo of one on paper. */
export default function LocalEquitiesElectronicSignatureScreen({ navigation }: ScreenProps) {
  const text = useTexts('codes.wealthOnboarding.localEquities.signatureCapture')
  const header = useTexts('codes.wealthOnboarding.localEquities.appHeader')
  const theme = useTheme()
  const stored = useRead(getSignature)
  const [photo, setPhoto] = useState<LocalFile>()
  const { send, waiting } = usePostSignature(navigation, ROUTE_LOCAL_EQUITIES_ELECTRONIC_SIGNATURE_SCREEN)
  const onFile = stored.response?.signature
  const uri = photo?.uri ?? (onFile && `data:image/${onFile.fileType};base64,${onFile.base64}`)
  const confirm = () => (photo ? send(photo) : navigation.navigate(ROUTE_LOCAL_EQUITIES_TRADE_ACCOUNT))
  return (
    <Step
      title={header('electronicSignature')}
      progress={0.5}
      intro={text(onFile && !photo ? 'onFile' : 'photoIntro')}
      action={{ label: text('cta.confirmNext'), onPress: confirm, disabled: !uri, loading: waiting }}
    >
      <View style={[styles.frame, { borderColor: theme.get('neutral.GrayishGray') }]}>
        {uri ? (
          <Image alt={text('yours')} source={{ uri }} resizeMode="contain" style={StyleSheet.absoluteFill} />
        ) : stored.loading ? (
          <Loader />
        ) : (
          <Text grey>{text('noPhoto')}</Text>
        )}
      </View>
      <FileUploadPicker
        noPreview
        title={text('addPhoto')}
        maxSize={2_000_000}
        compressionProps={{ maxWidth: 1024, maxHeight: 1024, quality: 85 }}
        onSelect={setPhoto}
        renderEmptyView={(open) => (
          <Button transparent onPress={open}>
            {text(uri ? 'changePhoto' : 'addPhoto')}
          </Button>
        )}
      />
      <InfoMessageRow infoMessage={text('photoTip')} />
    </Step>
  )
}

const styles = StyleSheet.create({
  frame: {
    aspectRatio: 327 / 229,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderStyle: 'dashed',
    borderRadius: radius.sm,
  },
})
