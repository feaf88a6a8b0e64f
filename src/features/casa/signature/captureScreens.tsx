/*
 * Holds the screens with which a customer gives a signature, by photo or by drawing. Both ways end
 * in SignatureView, which receives the picture as base64 through the route params, previews it and
 * sends it with a one-time code. The errand, that is the journey type and product details, is
 * handed from screen to screen in the params, so each step must pass it on. Nothing is uploaded
 * before the customer confirms the preview.
 */
import { Fragment, useRef, useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import {
  FileUploadPicker,
  FileUploadType,
  InfoMessageRow,
  Link,
  LottieUrlView,
  Page,
  type PickedFile,
  Section,
  Sheet,
  Text,
} from '@/core/components'
import { CameraIcon } from '@/core/components/icons/drawings'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { SignaturePad, type SignaturePadRef } from '@/core/documents/SignaturePad'
import { getBase64FromFormData } from '@/core/files/files'
import { useTexts } from '@/core/i18n/useTexts'
import { SegmentPicture } from '@/core/journey/SegmentPicture'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_SIGNATURE_CPATURE_DRAW_SIGNATURE,
  ROUTE_SIGNATURE_CPATURE_FAILED,
  ROUTE_SIGNATURE_CPATURE_INTRO_SCREEN,
  ROUTE_SIGNATURE_CPATURE_PHOTO_INTRO,
  ROUTE_SIGNATURE_CPATURE_SUCCESS,
  ROUTE_SIGNATURE_CPATURE_TAKE_PHOTO,
  ROUTE_SIGNATURE_CPATURE_VIEW_SIGNATURE,
} from '@/core/navigation/routeNames'
import { type ScreenProps, useNavigation } from '@/core/navigation/screenProps'
import { useTheme } from '@/core/theme/theme'
import { pictureUrl, STAMP } from '@/core/utils/pictureUrl'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import type { Errand } from './routes'
import { uploadSignature } from './state'
import './texts'

/**
 * Shared by the four screens before the preview, whose routes all take a plain errand.
 */
type Props = ScreenProps<typeof ROUTE_SIGNATURE_CPATURE_PHOTO_INTRO>

const PICTURES = 'oza/AE/mobile/signatureCapture/'
const NOTE_ICON = 40

/**
 * Start of the capture: the main button goes to the photo, the second one to drawing. The step
 * texts are numbered from 1, so the first picture goes with step1 and the second with step2.
 * Reordering the pictures would pair them with the wrong texts.
 */
export function PhotoIntro({ navigation, route: { params } }: Props) {
  const text = useTexts('codes.oza.signatureCapture.photoIntro')
  return (
    <Page
      title={text('header')}
      action={{ label: text('button'), onPress: () => navigation.navigate(ROUTE_SIGNATURE_CPATURE_TAKE_PHOTO, params) }}
      secondary={{
        label: text('draw'),
        onPress: () => navigation.navigate(ROUTE_SIGNATURE_CPATURE_INTRO_SCREEN, params),
      }}
    >
      {['sign-on-paper.svg', 'take-a-picture.svg'].map((name, at) => (
        <Fragment key={name}>
          <SegmentPicture path={`${PICTURES}icon/${name}${STAMP}`} height={130} />
          <Text variant="subtitle3" align="center">
            {text(`step${at + 1}`)}
          </Text>
        </Fragment>
      ))}
      <InfoMessageRow infoMessage={text('banner')} />
    </Page>
  )
}

/**
 * Takes a picked or photographed image and turns it into base64 for the preview. The button stays
 * disabled until a file is there.
 */
export function TakePhotoScreen({ navigation, route: { params } }: Props) {
  const text = useTexts('codes.oza.signatureCapture.takePhoto')
  const [file, setFile] = useState<PickedFile>()
  // Set when the file gave no content. It swaps the banner for an explanation and keeps the
  // customer on this screen.
  const [isUnread, setIsUnread] = useState(false)
  // The file is converted here and not on picking, so the work is done only for a picture the
  // customer goes on with. An empty result counts as unread.
  const goOn = async () => {
    const signature = file && (await getBase64FromFormData(file))
    if (signature)
      navigation.navigate(ROUTE_SIGNATURE_CPATURE_VIEW_SIGNATURE, { ...params, signature, isFromTakePhoto: true })
    else setIsUnread(true)
  }
  // Serves both picking and removing. Without an argument the file becomes undefined, which
  // disables the button again, and in both cases an earlier unread message disappears.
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

/**
 * Explains drawing with an animation before the pad opens. The second button leads back to the
 * photo way, so a customer can switch between the two without losing the errand.
 */
export function IntroScreen({ navigation, route: { params } }: Props) {
  const text = useTexts('codes.oza.signatureCapture.intro')
  return (
    <Page
      title={text('header')}
      intro={text('desc')}
      action={{
        label: text('button'),
        onPress: () => navigation.navigate(ROUTE_SIGNATURE_CPATURE_DRAW_SIGNATURE, params),
      }}
      secondary={{
        label: text('secondaryButton'),
        onPress: () => navigation.navigate(ROUTE_SIGNATURE_CPATURE_PHOTO_INTRO, params),
      }}
    >
      <LottieUrlView
        url={pictureUrl(`${PICTURES}animation/signature-animation.json${STAMP}`)}
        autoPlay
        loop
        style={styles.lottieView}
      />
    </Page>
  )
}

/** A link that offers the photo to somebody who can't draw a likeness. */
function FindingDifficult({ link, errand }: { link: string; errand: Errand }) {
  const text = useTexts('codes.oza.signatureCapture.findingDificult')
  const navigation = useNavigation()
  const [isOpen, setIsOpen] = useState(false)
  // The sheet is closed first, then the photo screen takes the place of the current one. Going
  // back from the photo therefore doesn't return to the screen that held this link.
  const takePhoto = () => {
    setIsOpen(false)
    navigation.replace(ROUTE_SIGNATURE_CPATURE_TAKE_PHOTO, errand)
  }
  return (
    <>
      <Link text={link} onPress={() => setIsOpen(true)} />
      <Sheet
        visible={isOpen}
        onDismiss={() => setIsOpen(false)}
        icon={<CameraIcon />}
        title={text('main')}
        text={text('des')}
        action={{ label: text('button'), onPress: takePhoto }}
      />
    </>
  )
}

/**
 * Lets the customer draw and passes the drawing on as a PNG. Both buttons depend on isSigned,
 * which the pad reports through onChange, so clearing needs no reset of the state here.
 */
export function DrawSignature({ navigation, route: { params } }: Props) {
  const text = useTexts('codes.oza.signatureCapture.drawSignature')
  const pad = useRef<SignaturePadRef>(null)
  const [isSigned, setIsSigned] = useState(false)
  const goOn = async () => {
    // A missing pad and a failed export both end as undefined. That way the check below handles
    // them like an empty drawing and opens the failure screen, instead of leaving a rejected
    // promise.
    const signature = await pad.current?.toPng().catch(() => undefined)
    if (signature)
      navigation.navigate(ROUTE_SIGNATURE_CPATURE_VIEW_SIGNATURE, { ...params, signature, isFromTakePhoto: false })
    else navigation.navigate(ROUTE_SIGNATURE_CPATURE_FAILED, params)
  }
  return (
    <Page
      title={text('header')}
      action={{ label: text('button'), onPress: goOn, disabled: !isSigned }}
      secondary={{ label: text('secondaryButton'), onPress: () => pad.current?.clear(), disabled: !isSigned }}
    >
      <SignaturePad ref={pad} hint={text('desc')} onChange={setIsSigned} />
      <FindingDifficult link={text('modalLink')} errand={params} />
    </Page>
  )
}

/**
 * The texts are numbered from 0 here, unlike the steps of PhotoIntro: the fees icon goes with
 * steps.0 and the cheque icon with steps.1.
 */
function ImpNotes() {
  const text = useTexts('codes.oza.signatureCapture.signatureView.note')
  return (
    <Section title={text('header')}>
      {['fees-icon.svg', 'cheque-icon.svg'].map((name, at) => (
        <View key={name} style={styles.note}>
          <View style={styles.noteIcon}>
            <SegmentPicture path={`${PICTURES}icon/${name}`} height={NOTE_ICON} />
          </View>
          <Text style={styles.noteText}>{text(`steps.${at}`)}</Text>
        </View>
      ))}
    </Section>
  )
}

/**
 * Preview and confirmation for both ways of capture. The link to the photo is left out when the
 * picture already came from there, and the second button returns to the previous step for another
 * try.
 */
export function SignatureView({ navigation, route }: ScreenProps<typeof ROUTE_SIGNATURE_CPATURE_VIEW_SIGNATURE>) {
  const text = useTexts('codes.oza.signatureCapture.signatureView')
  const theme = useTheme()
  // The picture and its origin are split off, so the errand given to FindingDifficult doesn't
  // carry the old signature into the photo screen.
  const { signature, isFromTakePhoto, ...errand } = route.params
  const { journeyType } = errand
  // Only the journey type goes along, because the failure screen needs it for its text. The
  // product details stay behind.
  const fail = () => navigation.navigate(ROUTE_SIGNATURE_CPATURE_FAILED, { journeyType })
  // The order runs through the code step. Success finishes the journey on the success screen, and
  // an error takes the same path as a missing picture.
  const { sendWithCode } = useOrderWithCode(uploadSignature, {
    onSuccess: () => finishJourney(ROUTE_SIGNATURE_CPATURE_SUCCESS, { journeyType }),
    onError: fail,
  })
  // The signature is optional in the params, so an absent or empty one fails at once and no code
  // is asked for. The header continues the progress from 0.5 on this page to 0.75.
  const confirm = () =>
    signature
      ? sendWithCode({ file: signature }, { header: { headerText: text('headerChequeBook'), progress: 0.75 } })
      : fail()
  return (
    <Page
      title={text('header')}
      progress={0.5}
      action={{ label: text('button'), onPress: confirm }}
      secondary={{ label: text('secondaryButton'), onPress: () => navigation.goBack() }}
    >
      {!!signature && (
        <Image
          alt={text('header')}
          source={{ uri: `data:image/png;base64,${signature}` }}
          resizeMode="contain"
          style={[styles.preview, { borderColor: theme.get('neutral.GrayishGray') }]}
        />
      )}
      <Text heighted>{text('main')}</Text>
      <ImpNotes />
      {!isFromTakePhoto && <FindingDifficult link={text('modalLink')} errand={errand} />}
    </Page>
  )
}

/**
 * The icon column has a fixed width equal to the icon height, so the note texts line up whatever
 * the shape of the pictures.
 */
const styles = StyleSheet.create({
  lottieView: { width: '70%', aspectRatio: 1, alignSelf: 'center' },
  note: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  noteIcon: { width: NOTE_ICON },
  noteText: { flex: 1 },
  preview: { height: 180, borderWidth: 1, borderStyle: 'dashed', borderRadius: radius.md },
})
