import { Page, useForm } from '@/core/components'
import { AmountField } from '@/core/journey/AmountField'
import { CUSTOMER } from '@/core/navigation/answers'
import { ROUTE_IPO_SUBSCRIPTION_SELECT_ACCOUNT } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { aed } from '@/core/utils/amounts'
import { AmountRow } from '../components/AmountRow'
import { CURRENCY, INVESTMENT_AMOUNT_TYPE } from '../ipoConstants'
import { checkIpoInvestmentAmount, leverageFee } from '../subscription'
import { useIpoStep } from '../useIpoStep'

const { CONTRIBUTION_AMOUNT, LEVERAGE_AMOUNT } = INVESTMENT_AMOUNT_TYPE

/** The customer's contribution and, with leverage, the bank's loan. */
export default function IpoInvestmentDetailsScreen({ navigation }: ScreenProps) {
  const { t, w, page, details, selection, choose } = useIpoStep('amount')
  const { minAmount = 0, multiple = 0 } = selection.tranche ?? {}
  const available = details?.availableFunds ?? Infinity
  const leverage = selection.isLeverage ? details?.leverage : undefined
  const mostFinanced = (own: string) => (leverage ? Math.min(leverage.limit, Number(own) * leverage.ratio) : 0)

  const form = useForm(
    { own: String(selection.contributionAmount ?? ''), financed: String(selection.leverageAmount || '') },
    {
      own: (own) => checkIpoInvestmentAmount(own, available, minAmount, multiple, CONTRIBUTION_AMOUNT),
      financed: (financed, { own }) =>
        leverage &&
        checkIpoInvestmentAmount(financed, mostFinanced(own), leverage.minAmount, multiple, LEVERAGE_AMOUNT),
    },
    { keeps: CUSTOMER },
  )
  const contributionAmount = Number(form.values.own)
  const leverageAmount = leverage ? Number(form.values.financed) : 0
  const fee = leverageFee(leverageAmount, leverage)

  const next = form.submit(() => {
    if (contributionAmount + fee > available)
      return form.refuse('own', w('investmentAmount.errorMessage.insufficientFund'))
    choose({ contributionAmount, leverageAmount })
    navigation.navigate(ROUTE_IPO_SUBSCRIPTION_SELECT_ACCOUNT)
  })

  return (
    <Page {...page} heading={w('investmentAmount.title')} action={{ label: t('common.continue'), onPress: next }}>
      <AmountField
        label={w(leverage ? 'investmentAmount.contribution' : 'investmentAmount.amount')}
        currency={CURRENCY}
        decimals={0}
        tip={w('tranche.limits', { minimum: aed(minAmount), multiple: aed(multiple) })}
        suggestions={
          leverage ? [] : [1, 2, 5].map((times) => times * minAmount).filter((amount) => amount <= available)
        }
        {...form.text('own')}
      />
      {leverage && (
        <AmountField
          label={w('investmentAmount.leverage')}
          currency={CURRENCY}
          decimals={0}
          tip={w('investmentAmount.leverageLimit', { amount: aed(mostFinanced(form.values.own) || leverage.limit) })}
          {...form.text('financed')}
        />
      )}
      {Number.isFinite(available) && (
        <AmountRow
          label={w('investmentAmount.available')}
          amount={available}
          explanation={w('investmentAmount.availableInfo')}
        />
      )}
      {leverage && (
        <>
          <AmountRow
            label={w('investmentAmount.fee')}
            amount={fee}
            explanation={w('investmentAmount.feeInfo', { fee: leverage.feePercent })}
          />
          <AmountRow label={w('investmentAmount.total')} amount={contributionAmount + leverageAmount} />
        </>
      )}
    </Page>
  )
}
