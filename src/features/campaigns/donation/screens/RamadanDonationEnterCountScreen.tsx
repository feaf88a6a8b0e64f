import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Icon, Page, Section, Text } from '@/core/components'
import { MinusIcon, PlusIcon } from '@/core/components/icons/drawings'
import { Points } from '@/core/components/lists/Points'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTexts } from '@/core/i18n/useTexts'
import { CUSTOMER, useKept } from '@/core/navigation/answers'
import type { ROUTE_RAMADAN_DONATION_ENTERCOUNT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { getDonationPacketItems, LIMITS, PACKET_PRICE } from '../amounts'
import { DonationSource } from '../components/DonationSource'

export default function RamadanDonationEnterCountScreen({
  route,
}: ScreenProps<typeof ROUTE_RAMADAN_DONATION_ENTERCOUNT>) {
  const { t } = useTranslation()
  const text = useTexts('codes.oza.ramadanDonation.selectCount')
  const [count, setCount] = useKept(CUSTOMER, 'count', 2)
  const add = (more: number) => setCount(Math.min(Math.floor(LIMITS.max / PACKET_PRICE), Math.max(1, count + more)))
  return (
    <Page
      title={t('codes.oza.ramadanDonation.landing.header')}
      heading={text('title')}
      intro={text('price', { amount: PACKET_PRICE })}
    >
      <View style={styles.stepper}>
        <Icon chip touchable aria-label={text('fewer')} onPress={() => add(-1)}>
          <MinusIcon />
        </Icon>
        <Text aria-live="polite" variant="heading1" align="center" style={styles.count}>
          {count}
        </Text>
        <Icon chip touchable aria-label={text('more')} onPress={() => add(1)}>
          <PlusIcon />
        </Icon>
      </View>
      <DonationSource amount={String(count * PACKET_PRICE)} chosen={route.params.source} />
      <Section title={t('codes.oza.ramadanDonation.landing.modal.title')}>
        <Points lines={getDonationPacketItems().map((item) => t(item.text))} />
      </Section>
    </Page>
  )
}

const styles = StyleSheet.create({
  stepper: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: spacing.md },
  count: { minWidth: 96 },
})
