import { type ReactNode, useState } from 'react'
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
import { heldRows } from '../../../shared/heldRows'
import { Panel } from '../../components/Panel'
import { updateTransferAmount } from '../../state'
import { costRowsOf } from '../summary'
import type { QuotedTransfer } from '../useTransfer'

type Props = {
  quoted: QuotedTransfer
  /** Shown above the costs, which get more rows while the customer types. */
  children?: ReactNode
}

/** The amount with its currency, and the costs of the transfer below. */
export function TransferAmountSection({ quoted, children }: Props) {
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
      {children}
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
  const { source, beneficiary, currency, quotes } = transfer
  const isExchanged = beneficiary && source && source.currency !== currency
  const costs = costRowsOf(transfer, t)
  const wanted = hasAmount ? costs : isExchanged ? costs.slice(0, 1) : []
  const rows = shownRows(isPending ? heldRows(wanted) : wanted)
  const hasNoRate = !isPending && isExchanged && !quotes.exchangeRate?.exchangeRate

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
