import { Image, StyleSheet } from 'react-native'
import { Page } from '@/core/components'
import { radius } from '@/core/components/scales'
import { useTexts } from '@/core/i18n/useTexts'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { pictureUrl } from '@/core/utils/pictureUrl'

/** Announces that motor insurance will join the campaign. */
export default function MotorInsuranceComingSoonScreen({ navigation }: ScreenProps) {
  const text = useTexts('codes.oza.earlyBirdCashback.motorInsurance.comingSoon')
  return (
    <Page
      title={text('header')}
      heading={text('title')}
      intro={text('message')}
      action={{ label: text('ctaText'), onPress: () => navigation.goBack() }}
    >
      <Image source={{ uri: pictureUrl('oza/AE/mobile/cashback/motor-cashback.png') }} style={styles.picture} />
    </Page>
  )
}

const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 3 / 2, borderRadius: radius.lg },
})
