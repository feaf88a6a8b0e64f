import { useTranslation } from 'react-i18next'
import { Image, StyleSheet, View } from 'react-native'
import { AppTitledHeader, Layout, StickyFooterButtons, Text } from '@/core/components'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { pictureUrl } from '@/core/utils/pictureUrl'
import '../texts'

/** Says that motor insurance will join the campaign. */
export default function MotorInsuranceComingSoonScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const text = (key: string) => t(`codes.oza.earlyBirdCashback.motorInsurance.comingSoon.${key}`)
  return (
    <Layout.Base
      header={<AppTitledHeader title={text('header')} hideRight />}
      footer={<StickyFooterButtons buttonLabel={text('ctaText')} onClick={() => navigation.goBack()} />}
    >
      <View style={styles.texts}>
        <Text variant="heading4" align="center" role="heading">
          {text('title')}
        </Text>
        <Text variant="paragraph3" align="center" grey>
          {text('message')}
        </Text>
      </View>
      <Image alt="" source={{ uri: pictureUrl('oza/AE/mobile/cashback/motor-cashback.png') }} style={styles.picture} />
    </Layout.Base>
  )
}

const styles = StyleSheet.create({
  texts: { flexBasis: '30%', justifyContent: 'center', gap: spacing.sm },
  picture: { width: '100%', aspectRatio: 3 / 2, borderRadius: radius.lg },
})
