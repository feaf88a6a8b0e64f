import { useTranslation } from 'react-i18next'
import { InfoMessageRow, OutlinedCard, Page, Text, useForm } from '@/core/components'
import { AmountField } from '@/core/journey/AmountField'
import { SourcePicker } from '@/core/journey/SourcePicker'
import { validAmount } from '@/core/journey/amountRules'
import { availableOf } from '@/core/journey/sources'
import { useSource } from '@/core/journey/useSource'
import {
  ROUTE_BOOST_MAKE_DEPOSIT_LANDING,
  ROUTE_BOOST_MAKE_DEPOSIT_NEWFUNDSERROR,
  ROUTE_BOOST_MAKE_DEPOSIT_REVIEW,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useLazyRead } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { aed, sumAmounts } from '@/core/utils/amounts'
import { RateProgress } from '../components/GroupCard'
import { depositOf, getNewFundsErrorCode, minimumDeposit } from '../deposits'
import { boostgroupHistory, ozaBoostGetNewFundsInfo } from '../state'
import { useBoostConfig } from '../useBoostConfig'
import { useBoostTransferInfo } from '../useBoostTransferInfo'

export default function OzaBoostMakeDepositLanding({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_BOOST_MAKE_DEPOSIT_LANDING>) {
  const { t } = useTranslation()
  const { groupCode } = route.params.group
  // Other members may have made deposits since.
  const newest = useRead(boostgroupHistory, groupCode).response ?? route.params.group
  const { groupName, slabName, maturityDate, expiryDate, totalAmount, memberContribution } = newest
  const config = useBoostConfig(slabName)
  const transferInfo = useBoostTransferInfo()
  const { activeSourceAedAccounts: accounts, financialTxnNumber } = transferInfo
  const [source, setSource] = useSource(accounts, { suggested: accounts?.[0] })
  const newFundsInfo = useLazyRead(ozaBoostGetNewFundsInfo)

  const min = minimumDeposit(config, memberContribution)
  const max = Math.min(
    sumAmounts([config.amountAllowedPerMember, -(memberContribution ?? 0)]),
    sumAmounts([config.amountAllowedPerGroup, -(totalAmount ?? 0)]),
  )
  const limits = { currency: 'AED', min, max, available: availableOf(source) }
  const form = useForm({ amount: '' }, { amount: validAmount(limits) }, { keeps: false })
  const amount = Number(form.values.amount) || 0
  const total = totalAmount === undefined ? undefined : sumAmounts([totalAmount, Math.min(amount, max)])
  const rate = config.getInterestRate(total ?? 0)

  const review = async () => {
    const outcome = await newFundsInfo.send({ groupCode })
    if (!outcome.ok || !source) return
    const { newFunds } = outcome.response
    const accountNo = source.accountNumber ?? ''
    const reviewParams = {
      groupCode,
      groupName,
      slabName,
      maturityDate,
      source,
      accountNo,
      financialTxnNumber,
      currentGroupAmount: totalAmount,
    }
    // If the new funds are unknown, the bank checks the deposit itself.
    if (newFunds === undefined || newFunds >= amount)
      return navigation.navigate(
        ROUTE_BOOST_MAKE_DEPOSIT_REVIEW,
        depositOf(reviewParams, amount, config.getInterestRate),
      )
    navigation.navigate(ROUTE_BOOST_MAKE_DEPOSIT_NEWFUNDSERROR, {
      errorCode: getNewFundsErrorCode(newFunds, min),
      reviewParams,
      newFunds,
      minAmount: min,
      groupEndDate: expiryDate,
    })
  }

  return (
    <Page
      title={t('codes.oza.boost.makeDeposit.landing.header')}
      action={{
        label: t('common.continue'),
        onPress: form.submit(review),
        loading: newFundsInfo.waiting,
        disabled: !source,
      }}
    >
      <SourcePicker
        label={t('codes.oza.boost.makeDeposit.landing.transferringFrom')}
        state={transferInfo}
        sources={accounts}
        value={source}
        onChange={setSource}
        needs={{ amount: form.values.amount, currency: limits.currency }}
      />
      <AmountField {...limits} {...form.text('amount')} />
      {total !== undefined && (
        <OutlinedCard>
          {/* Below the minimum of the first rate the group earns no interest. */}
          {config.getNextInterestRateAndDeposit(total)?.nextInterest !== rate && (
            <Text variant="subtitle3">
              {t('codes.oza.boost.makeDeposit.landing.reaches', { total: aed(total), rate })}
            </Text>
          )}
          <RateProgress total={total} slabName={slabName} />
        </OutlinedCard>
      )}
      <InfoMessageRow infoMessage={t('codes.oza.boost.makeDeposit.landing.newFundsOnly')} />
    </Page>
  )
}
