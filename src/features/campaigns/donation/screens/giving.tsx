import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { ClickEventCodes } from '@/core/analytics/clickEvents'
import { Icon, ListRow, Page, PageFooter, Section, Text } from '@/core/components'
import { BasketIcon, MinusIcon, PlusIcon } from '@/core/components/icons/drawings'
import { spacing } from '@/core/components/spacing/Spacer'
import { Points } from '@/core/components/lists/Points'
import { useTexts } from '@/core/i18n/useTexts'
import { AmountField } from '@/core/journey/AmountField'
import { Pills } from '@/core/journey/Pills'
import { SourcePicker } from '@/core/journey/SourcePicker'
import { availableOf, sourceId, unlessActive, useSource } from '@/core/journey/sources'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_RAMADAN_DONATION_ENTERCOUNT, ROUTE_RAMADAN_DONATION_SUCCESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { customToFixed, getCurrencyFormattedString } from '@/core/utils/amounts'
import { charityAccounts } from '@/features/charities/state'
import { campaignUrl, Drawing } from '../../shared/pictures'
import {
  getDonateMoneyAmountSelectors,
  getDonationPacketItems,
  LIMITS,
  limitError,
  OTHERS_VALUE,
  PACKET_PRICE,
} from '../amounts'
import { submitRamadanDonation } from '../state'

const currency = 'AED'
const packet = <Drawing uri={campaignUrl('pakFloodRelief/packet.svg')} height={112} />

/** The account to give from, and the button that gives. */
function Give({ amount }: { amount: string }) {
  const { t } = useTranslation()
  const listing = useRead(charityAccounts)
  const sources = listing.response?.accounts?.filter((account) => account.currency === currency)
  const [source, setSource] = useSource(sources, {
    suggested: listing.response?.suggestedAccount,
    whyNot: unlessActive,
  })
  const { send, waiting } = useOrder(submitRamadanDonation, {
    errorSection: 'donation',
    onSuccess: (_, given) => {
      const debitAmount = Number.isInteger(given.amount) ? String(given.amount) : customToFixed(given.amount)
      finishJourney(ROUTE_RAMADAN_DONATION_SUCCESS, { debitAmount })
    },
  })
  const isValid = !limitError(t, amount)
  return (
    <>
      <SourcePicker
        state={listing}
        sources={sources}
        value={source}
        onChange={setSource}
        whyNot={unlessActive}
        needs={{ amount: Number(amount), currency }}
      />
      <PageFooter
        action={{
          label: t('codes.oza.ramadanDonation.selectAmount.button', {
            amount: isValid ? getCurrencyFormattedString(amount, currency) : '',
          }).trim(),
          disabled: !isValid || !source || Number(availableOf(source)) < Number(amount),
          loading: waiting,
          onPress: () => source && send({ amount: Number(amount), fromAccount: sourceId(source) }),
        }}
      />
    </>
  )
}

export function RamadanDonationEnterAmountScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const text = useTexts('codes.oza.ramadanDonation.selectAmount')
  const [choice, setChoice] = useState('50')
  const [typed, setTyped] = useState('')
  const isTyped = choice === OTHERS_VALUE
  return (
    <Page
      title={t('codes.oza.ramadanDonation.landing.header')}
      picture={packet}
      heading={text('title')}
      intro={text('intro')}
    >
      <Pills
        label={text('title')}
        options={getDonateMoneyAmountSelectors(t)}
        textOf={(option) => option.text}
        isChosen={({ value }) => value === choice}
        onChoose={({ value }) => setChoice(value)}
      />
      {isTyped && (
        <AmountField
          autoFocus
          currency={currency}
          {...LIMITS}
          value={typed}
          onChangeText={setTyped}
          error={typed && limitError(t, typed)}
        />
      )}
      <Give amount={isTyped ? typed : choice} />
      <ListRow
        icon={<BasketIcon />}
        title={text('packets')}
        text={t('codes.oza.ramadanDonation.selectCount.price', { amount: PACKET_PRICE })}
        analyticsId={ClickEventCodes.RAMADAN_BOXES_DONATION}
        onPress={() => navigation.navigate(ROUTE_RAMADAN_DONATION_ENTERCOUNT)}
      />
    </Page>
  )
}

export function RamadanDonationEnterCountScreen() {
  const { t } = useTranslation()
  const text = useTexts('codes.oza.ramadanDonation.selectCount')
  const [count, setCount] = useState(2)
  const add = (more: number) => setCount(Math.min(LIMITS.max / PACKET_PRICE, Math.max(1, count + more)))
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
      <Give amount={String(count * PACKET_PRICE)} />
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
