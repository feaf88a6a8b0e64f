import { StyleSheet } from 'react-native'
import { LottieUrlView, Page } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import {
  ROUTE_SIGNATURE_CPATURE_DRAW_SIGNATURE,
  ROUTE_SIGNATURE_CPATURE_PHOTO_INTRO,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { pictureUrl, STAMP } from '@/core/utils/pictureUrl'
import { SIGNATURE_PICTURES } from '../pictures'

type Props = ScreenProps<typeof ROUTE_SIGNATURE_CPATURE_PHOTO_INTRO>

export default function SignatureIntroScreen({ navigation, route: { params } }: Props) {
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
        url={pictureUrl(`${SIGNATURE_PICTURES}animation/signature-animation.json${STAMP}`)}
        autoPlay
        loop
        containerProps={{ flexGrow: 1 }}
        style={styles.lottieView}
      />
    </Page>
  )
}

const styles = StyleSheet.create({ lottieView: { width: '70%', aspectRatio: 1, alignSelf: 'center' } })
