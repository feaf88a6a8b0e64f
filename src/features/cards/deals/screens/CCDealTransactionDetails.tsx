import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Button, Loaded, Page, PageFooter, Sheet, useForm, warningFloatingMessage } from '@/core/components'
import { InfoIcon } from '@/core/components/icons/drawings'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { AmountField } from '@/core/journey/AmountField'
import { SourcePicker } from '@/core/journey/SourcePicker'
import { validAmount } from '@/core/journey/amountRules'
import {
  ROUTE_CARD_BOOK_A_DEAL_ACCOUNT_SELECTION,
  ROUTE_CARD_BOOK_A_DEAL_OTHER_BANK_ACCOUNT,
  ROUTE_CARD_BOOK_A_DEAL_OTHER_CREDIT_CARD_INFO,
  ROUTE_CARD_BOOK_A_DEAL_REVIEW,
  type ROUTE_CARD_BOOK_A_DEAL_TRANSACTION_DETAILS,
  ROUTE_CARD_CASH_WTHDRAWAL_STEPS,
  ROUTE_CARD_INSTANT_REPAYMENT_SELECTION,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { maskNumber } from '@/core/utils/masks'
import { type DealOption, isRevolving, offeredNow } from '@/features/products/instalments/dealAmounts'
import { PlanField } from '../../plans/components/PlanPieces'
import { aed } from '../../shared/card'
import { CardSelectFieldItem } from '../../shared/fields'
import { Bullets } from '../../shared/lists'
import { type DealTransferType, type Destination, offeredTransferTypes, plansFor, reviseForCash } from '../booking'
import { ChooseTransferTypeSheet, useDestinationParty } from '../components/ChooseTransferTypeSheet'
import { useDealCard } from '../useDealCard'

const destinationRoutes = {
  OWN_VELMORA_ACCOUNT: ROUTE_CARD_BOOK_A_DEAL_ACCOUNT_SELECTION,
  OTHER_BANK_ACCOUNT: ROUTE_CARD_BOOK_A_DEAL_OTHER_BANK_ACCOUNT,
  OTHER_BANK_CREDIT_CARD: ROUTE_CARD_BOOK_A_DEAL_OTHER_CREDIT_CARD_INFO,
} as const

export default function CCDealTransactionDetails({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CARD_BOOK_A_DEAL_TRANSACTION_DETAILS>) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const text = useSegmentTexts('productCreditCard.creditCards.maintainence.bookDeal')
  const partyOf = useDestinationParty()
  const { bt } = route.params
  const { card: creditCard, availableCredit, offer, picker, loaded } = useDealCard(route.params)
  const { deals = [], maximumEligibleAmount } = offer.response ?? {}
  const [sheet, setSheet] = useState<'destination' | 'revolving'>()
  const [picked, onRepaySelect] = useState<DealOption>()
  const limits = { currency: 'AED', max: maximumEligibleAmount }
  /** Another card may have no plan for the destination. It then counts as not chosen. */
  const offered = (chosen?: Destination) => (chosen && plansFor(chosen.transferType, deals).length ? chosen : undefined)
  const form = useForm(
    { amount: '', destination: undefined as Destination | undefined },
    {
      amount: validAmount(limits),
      destination: (chosen) => !bt && !offered(chosen) && text('transactionDetails.chooseDestination'),
    },
    { keeps: false },
  )
  const { amount } = form.values
  const destination = offered(form.values.destination)

  const type = destination?.transferType ?? (bt ? 'OTHER_BANK_CREDIT_CARD' : offeredTransferTypes(deals)[0])
  const plans = type ? plansFor(type, deals) : []
  const repaymentPeriod = offeredNow(plans, picked) ?? plans.at(-1)

  const revise = () => {
    const revised = reviseForCash(amount)
    if (Number(revised) === Number(amount)) return amount
    form.set('amount', revised)
    warningFloatingMessage(
      dispatch,
      text('transactionDetails.cashWithdrawalAmountRevised', { amount: aed(revised) }),
      true,
    )
    return revised
  }
  const chooseType = (transferType: DealTransferType) => {
    setSheet(undefined)
    if (transferType !== 'CASH_WITHDRAWAL')
      return navigation.navigate(destinationRoutes[transferType], {
        onAccountSelect: (chosen) => form.set('destination', chosen),
      })
    form.set('destination', { transferType })
    // Cash starts with the default plan, which is the last one.
    onRepaySelect(undefined)
    revise()
  }
  const goOn = form.submit(() => {
    if (!destination) return chooseType('OTHER_BANK_CREDIT_CARD')
    if (!creditCard || !repaymentPeriod) return
    const isCash = destination.transferType === 'CASH_WITHDRAWAL'
    const dealAmount = isCash ? revise() : amount
    // Less than 100 can't be paid out in cash.
    if (!Number(dealAmount)) return
    const bookADealParams = { ...destination, creditCard, repaymentPeriod, dealAmount, availableCredit }
    navigation.navigate(isCash ? ROUTE_CARD_CASH_WTHDRAWAL_STEPS : ROUTE_CARD_BOOK_A_DEAL_REVIEW, { bookADealParams })
  })
  const to = destination && partyOf(destination)
  const close = () => setSheet(undefined)

  const fields = () => (
    <>
      <AmountField label={text('transactionDetails.amountLabel')} {...limits} {...form.text('amount')} />
      <CardSelectFieldItem
        title={text('transactionDetails.sendTo')}
        descText={to && `${to.name} ${maskNumber(to.identifier)}`}
        error={form.errorOf('destination')}
        onSelect={() => (bt ? chooseType('OTHER_BANK_CREDIT_CARD') : setSheet('destination'))}
      />
      <PlanField
        amount={amount}
        plan={repaymentPeriod}
        onSelect={() =>
          navigation.navigate(ROUTE_CARD_INSTANT_REPAYMENT_SELECTION, {
            dealAmount: amount,
            repaymentPeriod: plans,
            onRepaySelect,
          })
        }
      />
      {isRevolving(repaymentPeriod) && (
        <Button link icon={<InfoIcon />} onPress={() => setSheet('revolving')}>
          {text('transactionDetails.aboutRevolving')}
        </Button>
      )}
      <PageFooter action={{ label: t('common.continue'), onPress: goOn }} />
    </>
  )
  return (
    <Page title={text(bt ? 'instantCash.btBannerTitle' : 'screenTitle')}>
      <Loaded {...loaded}>
        {() => (
          <>
            <SourcePicker {...picker} />
            {!!creditCard && (
              <Loaded
                state={offer}
                isEmpty={() => !plans.length || maximumEligibleAmount === 0}
                empty={text('instantCash.emptyOffersTitle')}
              >
                {fields}
              </Loaded>
            )}
          </>
        )}
      </Loaded>
      <ChooseTransferTypeSheet
        visible={sheet === 'destination'}
        tenures={deals}
        onTransferTypeSelection={chooseType}
        onDismiss={close}
      />
      <Sheet
        visible={sheet === 'revolving'}
        onDismiss={close}
        title={text('transactionDetails.aboutRevolving')}
        action={{ label: text('transactionDetails.gotItButton'), onPress: close }}
      >
        <Bullets lines={[1, 2, 3].map((line) => text(`transactionDetails.revolvingHelper${line}`))} />
      </Sheet>
    </Page>
  )
}
