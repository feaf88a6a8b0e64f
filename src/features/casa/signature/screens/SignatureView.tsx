import { Image, StyleSheet, View } from 'react-native'
import { Page, Section, Text } from '@/core/components'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTexts } from '@/core/i18n/useTexts'
import { SegmentPicture } from '@/core/journey/SegmentPicture'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_SIGNATURE_CPATURE_FAILED,
  ROUTE_SIGNATURE_CPATURE_FIRST_SCREEN,
  ROUTE_SIGNATURE_CPATURE_SUCCESS,
  ROUTE_SIGNATURE_CPATURE_VIEW_SIGNATURE,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useTheme } from '@/core/theme/theme'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { FindingDifficult } from '../components/FindingDifficult'
import { SIGNATURE_PICTURES } from '../pictures'
import { uploadSignature } from '../state'

const NOTE_ICON = 40

function ImpNotes() {
  const text = useTexts('codes.oza.signatureCapture.signatureView.note')
  return (
    <Section title={text('header')}>
      {['fees-icon.svg', 'cheque-icon.svg'].map((name, at) => (
        <View key={name} style={styles.note}>
          <View style={styles.noteIcon}>
            <SegmentPicture path={`${SIGNATURE_PICTURES}icon/${name}`} height={NOTE_ICON} />
          </View>
          <Text style={styles.noteText}>{text(`steps.${at}`)}</Text>
        </View>
      ))}
    </Section>
  )
}

export default function SignatureView({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_SIGNATURE_CPATURE_VIEW_SIGNATURE>) {
  const text = useTexts('codes.oza.signatureCapture.signatureView')
  const theme = useTheme()
  const { signature, isFromTakePhoto, ...errand } = route.params
  const { journeyType } = errand
  const fail = () => navigation.navigate(ROUTE_SIGNATURE_CPATURE_FAILED, { journeyType, canTryAgain: true })
  const { sendWithCode } = useOrderWithCode(uploadSignature, {
    onSuccess: () => finishJourney(ROUTE_SIGNATURE_CPATURE_SUCCESS, { journeyType }),
    onError: fail,
    lost: { navTo: ROUTE_SIGNATURE_CPATURE_FIRST_SCREEN, navData: errand, btnText: text('header') },
  })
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

const styles = StyleSheet.create({
  note: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  noteIcon: { width: NOTE_ICON },
  noteText: { flex: 1 },
  preview: { height: 180, borderWidth: 1, borderStyle: 'dashed', borderRadius: radius.md },
})
