import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { FilterChips, ListRow, Loaded, Page, PageFooter, Section, Skeleton, Text } from '@/core/components'
import { DocumentIcon, InfoIcon } from '@/core/components/icons/drawings'
import { radius } from '@/core/components/scales'
import { textsIn, translate } from '@/core/i18n/texts'
import {
  ROUTE_ORVANA_TO_VOUCHER_ABOUT,
  ROUTE_ORVANA_TO_VOUCHER_CHOOSE_AMOUNT,
  ROUTE_ORVANA_TO_VOUCHER_REVIEW,
  ROUTE_ORVANA_TO_VOUCHER_TNC,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { formatNumber } from '@/core/utils/amounts'
import { orvan } from '@/features/products/holdings/state'
import { FETCH_REWARDS_CHOOSE_VOUCHER_CONTENT, useContent } from '../../shared/content'
import { RewardsGiftCard } from '../../shared/RewardsGiftCard'
import type { VoucherRate } from '../../shared/types'
import { fetchVoucherRates } from '../../state'
import { termsOf, worthOf } from '../voucherTexts'

const text = textsIn('productRewards.voucherRedeem')

export default function ChooseVoucher({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_ORVANA_TO_VOUCHER_CHOOSE_AMOUNT>) {
  const { voucherData } = route.params
  const content = useContent(FETCH_REWARDS_CHOOSE_VOUCHER_CONTENT, voucherData.id).response
  const rates = useRead(fetchVoucherRates, { conversionType: voucherData.conversionType })
  const balance = useRead(orvan).response?.snapshot?.orv?.orvanPoints
  const [chosen, choose] = useState(0)

  const choice = (all: VoucherRate[]) => {
    const rate = all[chosen] ?? all[0]!
    const missing = rate.points - (balance ?? rate.points)
    const problem =
      rate.inStock === false
        ? text('choose.soldOut')
        : missing > 0 && text('choose.tooFew', { count: missing, points: formatNumber(missing) })
    return (
      <>
        <RewardsGiftCard
          voucher={voucherData}
          title={voucherData.title}
          figure={worthOf(rate)}
          orvanaCostText={text('cost', { count: rate.points, points: formatNumber(rate.points) })}
        />
        <Section title={text('choose.heading')} gap="sm">
          <FilterChips
            filters={all.map((one, key) => ({ key, text: worthOf(one) }))}
            onFilterSelected={({ key }) => choose(key)}
          />
          {problem ? (
            <Text type="error" role="alert">
              {problem}
            </Text>
          ) : (
            <Text grey>{balance !== undefined ? text('choose.balance', { points: formatNumber(balance) }) : ' '}</Text>
          )}
        </Section>
        <PageFooter
          action={{
            label: translate('common.continue'),
            disabled: Boolean(problem),
            onPress: () => navigation.navigate(ROUTE_ORVANA_TO_VOUCHER_REVIEW, { voucherData, rate }),
          }}
        />
      </>
    )
  }

  return (
    <Page title={voucherData.chooseJourneyPageTitle}>
      <Loaded state={rates} empty={text('choose.none')} skeleton={<Skeleton layout={[styles.card, styles.amounts]} />}>
        {choice}
      </Loaded>
      {content && (
        <Section gap="none">
          <ListRow
            icon={<InfoIcon />}
            title={text('choose.about')}
            text={content.voucherIntro}
            onPress={() => navigation.navigate(ROUTE_ORVANA_TO_VOUCHER_ABOUT, { voucherData })}
          />
          <ListRow
            icon={<DocumentIcon />}
            title={text('tnc.tncLabel')}
            onPress={() => navigation.navigate(ROUTE_ORVANA_TO_VOUCHER_TNC, termsOf(content))}
          />
        </Section>
      )}
    </Page>
  )
}

const styles = StyleSheet.create({
  // As high as the voucher and its amounts, so that the rows below them don't move.
  card: { aspectRatio: 1.9, borderRadius: radius.lg },
  amounts: { height: 32, marginTop: 76, marginBottom: 33 },
})
