import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { useDispatch } from 'react-redux'
import { Link, ListRow } from '@/core/components'
import { InfoIcon, RefreshIcon } from '@/core/components/icons/drawings'
import { GotItInfoSheet } from '@/core/components/sheets/GotItInfoSheet'
import { AmountField } from '@/core/journey/AmountField'
import { ReviewList } from '@/core/journey/ReviewList'
import { shownRows } from '@/core/journey/summary'
import { ROUTE_SEND_MONEY_CURRENCY_SELECTION_SCREEN } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { Panel } from '../../components/Panel'
import { updateTransferAmount } from '../../state'
import { costRowsOf } from '../summary'
import type { QuotedTransfer } from '../useTransfer'

/** The amount with its currency, and the costs of the transfer below. */
export function TransferAmountSection({ quoted }: { quoted: QuotedTransfer }) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const { beneficiary, typedAmount, currency, decimals, isCard } = quoted.transfer
  return (
    <>
      <AmountField
        key={beneficiary?.id}
        label={t('sendMoney.youSend')}
        currency={currency}
        decimals={decimals}
        value={typedAmount}
        onChangeText={(text) => dispatch(updateTransferAmount(text))}
        disabled={!beneficiary}
        autoFocus={Boolean(beneficiary) && !typedAmount && navigation.isFocused()}
        onCurrencyPress={isCard ? undefined : () => navigation.navigate(ROUTE_SEND_MONEY_CURRENCY_SELECTION_SCREEN)}
      />
      <ExchangeRatePanel quoted={quoted} />
    </>
  )
}

function ExchangeRatePanel({
  quoted: { transfer, hasAmount, isPending, hasFailed, retry },
}: {
  quoted: QuotedTransfer
}) {
  const { t } = useTranslation()
  const all = costRowsOf(transfer, t)
  // Keeps the rows in place while their values load.
  const held = all.map((row, at) => (row && isPending && at > 0 && !row.value ? { ...row, value: '…' } : row))
  const rows = shownRows(hasAmount ? held : all.slice(0, 1))
  const hasNoRate =
    !isPending &&
    transfer.beneficiary &&
    transfer.source &&
    transfer.source.currency !== transfer.currency &&
    !transfer.quotes.exchangeRate?.exchangeRate

  if (!rows.length && !hasFailed && !hasNoRate) return null
  return (
    <Panel look="tinted">
      <ReviewList rows={rows} />
      {hasFailed && !isPending && (
        <ListRow
          icon={<RefreshIcon />}
          title={t('sendMoney.quotesFailed')}
          text={t('global.tapToRefresh')}
          onPress={retry}
        />
      )}
      {hasNoRate && <NoFxRateDisclaimerSheet />}
    </Panel>
  )
}

/** The sheet and the link that opens it. */
function NoFxRateDisclaimerSheet() {
  const { t } = useTranslation()
  const [showDisclaimer, setShowDisclaimer] = useState(false)
  return (
    <View style={styles.link}>
      <Link text={t('sendMoney.noFxRateShown')} onPress={() => setShowDisclaimer(true)} />
      <GotItInfoSheet
        showModel={showDisclaimer}
        icon={<InfoIcon />}
        title={t('sendMoney.noFxRateShown')}
        content={t('sendMoney.noFxRateFullDisclaimer')}
        buttonLabel={t('sendMoney.Ok')}
        onDismiss={() => setShowDisclaimer(false)}
      />
    </View>
  )
}

const styles = StyleSheet.create({ link: { alignItems: 'flex-start', paddingVertical: 12 } })
