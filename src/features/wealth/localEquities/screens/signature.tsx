/*
 * Gets the customer's signature by drawing, by photo or from an earlier visit. A drawing leaves
 * the pad as a PNG, goes through `convertedSignature` and is posted as the file that comes back; a
 * photo is posted directly, and a stored signature is not posted again. Both screens post through
 * `usePostSignature`, and all three ways lead to the trade account route.
 */
import { useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Button, errorFloatingMessage, FileUploadPicker, InfoMessageRow, Link, Loader, Text } from '@/core/components'
import { radius } from '@/core/components/scales'
import { SignaturePad, type SignaturePadRef } from '@/core/documents/SignaturePad'
import type { LocalFile } from '@/core/files/fileTypes'
import {
  ROUTE_LOCAL_EQUITIES_CAPTURE_SIGNATURE_SCREEN,
  ROUTE_LOCAL_EQUITIES_ELECTRONIC_SIGNATURE_SCREEN,
  ROUTE_LOCAL_EQUITIES_TRADE_ACCOUNT,
} from '@/core/navigation/routeNames'
import type { Navigation, RouteName, ScreenProps } from '@/core/navigation/screenProps'
import { showMessage } from '@/core/navigation/showMessage'
import { useAsk, useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { useTheme } from '@/core/theme/theme'
import { Step } from '../components/Step'
import { useEquitiesTexts } from '../hooks'
import { DOCUMENT_UPLOAD_TYPE } from '../localEquitiesConstants'
import { convertedSignature, getSignature, postSignature } from '../state'
import '../texts'

/** Sends a signature and goes on; after a failure the customer returns to `from`. */
function usePostSignature(navigation: Navigation, from: RouteName) {
  const { t } = useTranslation()
  const text = useEquitiesTexts('signatureCapture')
  // One handler serves a failed post and a lost one, so in both cases the customer gets the same
  // message and a button back to the signature.
  const fail = () =>
    showMessage(navigation, {
      variant: 'error',
      heading: t('errors.somethingSeemsWrong'),
      subHeading: t('errors.thisCouldBeBecause'),
      navTo: from,
      btnText: text('backToSignature'),
    })
  return useOrder(postSignature, {
    onSuccess: () => navigation.navigate(ROUTE_LOCAL_EQUITIES_TRADE_ACCOUNT),
    onError: fail,
    onLost: fail,
  })
}

export function LocalEquitiesSignatureScreen({ navigation }: ScreenProps) {
  const text = useEquitiesTexts('signatureCapture')
  const header = useEquitiesTexts('appHeader')
  const dispatch = useDispatch()
  const { height } = useWindowDimensions()
  const pad = useRef<SignaturePadRef>(null)
  // Follows the pad through `onChange` and governs both buttons, so an empty pad can be neither
  // cleared nor confirmed.
  const [isSigned, setIsSigned] = useState(false)
  const unread = () => errorFloatingMessage(dispatch, text('unread'))
  const posting = usePostSignature(navigation, ROUTE_LOCAL_EQUITIES_CAPTURE_SIGNATURE_SCREEN)
  // The second link of the chain: the converted file is posted as soon as it arrives. If the
  // conversion fails, nothing is posted and the customer stays on the pad with a message.
  const converting = useAsk(convertedSignature, { onSuccess: ({ file }) => posting.send(file), onError: unread })

  const confirm = async () => {
    // A pad that is not mounted and a PNG that cannot be made both end up as undefined here, so
    // the single check below covers them, and an empty result as well.
    const base64 = await pad.current?.toPng().catch(() => undefined)
    if (!base64) return unread()
    converting.send({ base64, customerDocumentType: DOCUMENT_UPLOAD_TYPE.SIGNATURE, fileType: 'png' })
  }
  // The pad takes the window height less 440, held between 180 and 400. A window of 800 gives 360,
  // one of 600 would give 160 and is raised to 180, and one of 900 would give 460 and is cut to
  // 400.
  return (
    <Step
      title={header('electronicSignature')}
      progress={0.5}
      intro={text('electronicSignSubheader')}
      secondary={{ label: text('cta.captureAgain'), onPress: () => pad.current?.clear(), disabled: !isSigned }}
      action={{ label: text('cta.confirmNext'), onPress: confirm, disabled: !isSigned, loading: converting.waiting }}
    >
      {/* Low enough that the page need not scroll under the signing finger. */}
      <SignaturePad ref={pad} height={Math.max(180, Math.min(400, height - 440))} onChange={setIsSigned} />
      <Link
        text={text('otherWays')}
        onPress={() => navigation.navigate(ROUTE_LOCAL_EQUITIES_ELECTRONIC_SIGNATURE_SCREEN)}
      />
    </Step>
  )
}

/** For whoever would rather not draw: the signature from an earlier visit, or a photo of one on paper. */
export function LocalEquitiesElectronicSignatureScreen({ navigation }: ScreenProps) {
  const text = useEquitiesTexts('signatureCapture')
  const header = useEquitiesTexts('appHeader')
  const theme = useTheme()
  const stored = useRead(getSignature)
  const [photo, setPhoto] = useState<LocalFile>()
  const { send, waiting } = usePostSignature(navigation, ROUTE_LOCAL_EQUITIES_ELECTRONIC_SIGNATURE_SCREEN)
  const onFile = stored.response?.signature
  // A newly picked photo wins over the stored signature, which is turned into a data URI, for
  // example `data:image/png;base64,` and the content for the file type 'png'. With neither, the
  // value is falsy and the button stays disabled.
  const uri = photo?.uri ?? (onFile && `data:image/${onFile.fileType};base64,${onFile.base64}`)
  // The button needs a picture to be enabled, so without a photo that picture is the stored
  // signature. The bank has it already, and the customer just moves on.
  const confirm = () => (photo ? send(photo) : navigation.navigate(ROUTE_LOCAL_EQUITIES_TRADE_ACCOUNT))
  // The frame checks for a picture before it checks for loading, so a photo picked while the
  // stored signature is still on its way shows at once. The picker has its own preview switched
  // off because the frame does that job, and its button changes from adding to changing once there
  // is a picture.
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

/**
 * The fixed ratio gives the frame its height before any picture is there: 327 wide makes 229 high.
 * The image fills it absolutely and so does not affect its size, and the hidden overflow clips it
 * at the rounded corners.
 */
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
