import { StyleSheet, View } from 'react-native'
import { Page, Text } from '@/core/components'
import { WaitingPage } from '@/core/components/layouts/WaitingPage'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTexts } from '@/core/i18n/useTexts'
import { backToDashboard } from '@/core/navigation/navigationService'
import { ROUTE_RAMADAN_DONATION_ENTERAMOUNT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { showMessage } from '@/core/navigation/showMessage'
import { useRead } from '@/core/state/useRead'
import { groundFor } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { formattedNumber } from '@/core/utils/amounts'
import { STAMP } from '@/core/utils/pictureUrl'
import { campaignUrl, Drawing } from '../../shared/pictures'
import { fetchRamadanDonationStatus } from '../state'

/** Thanks customers who have donated before. For others, the amount opens immediately. */
export default function RamadanDonationLandingScreen({ navigation }: ScreenProps) {
  const text = useTexts('codes.oza.ramadanDonation')
  const backgroundColor = groundFor('#ffffff', useTheme().get('accent'))
  const status = useRead(fetchRamadanDonationStatus, undefined, {
    onSuccess: ({ contribution }) => !contribution && navigation.replace(ROUTE_RAMADAN_DONATION_ENTERAMOUNT),
    onError: () =>
      showMessage(navigation, {
        variant: 'error',
        closing: true,
        heading: text('landing.error.title'),
        subHeading: text('landing.error.message'),
        btnText: text('landing.error.button'),
        navTo: backToDashboard,
      }),
  })
  const { response } = status
  if (!response?.contribution) return <WaitingPage state={status} />
  const number = formattedNumber(response.contribution)
  return (
    <Page
      title={text('landing.header')}
      imageBgProps={{ showImageBackground: true }}
      action={{
        label: text('existingLanding.button'),
        onPress: () => navigation.navigate(ROUTE_RAMADAN_DONATION_ENTERAMOUNT),
      }}
    >
      <View style={[styles.thanks, { backgroundColor }]}>
        <Text role="heading" variant="heading4" align="center" color="#fff">
          {(['existingLanding.titleStart', 'existingLanding.titleNumber', 'existingLanding.titleEnd'] as const)
            .map((part) => text(part, { number }))
            .join(' ')}
        </Text>
        <Drawing uri={campaignUrl(`pakFloodRelief/thank-you.svg${STAMP}`)} height={220} />
      </View>
    </Page>
  )
}

const styles = StyleSheet.create({
  thanks: { gap: spacing.xl, padding: spacing.lg, borderRadius: radius.xl },
})
