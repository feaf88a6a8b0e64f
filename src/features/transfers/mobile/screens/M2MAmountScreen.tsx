import { useTranslation } from 'react-i18next'
import { InfoMessageRow, Page, useForm } from '@/core/components'
import { AmountField } from '@/core/journey/AmountField'
import { Parties } from '@/core/journey/ReviewList'
import { SourcePicker } from '@/core/journey/SourcePicker'
import { validAmount } from '@/core/journey/amountRules'
import { availableOf, describeSource, sourceId, unlessActive } from '@/core/journey/sources'
import { useSource } from '@/core/journey/useSource'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_M2M_GENERATION_TRANSACTION_LIST,
  type ROUTE_M2M_REQUEST_GENERATION_AMOUNT,
  ROUTE_M2M_REQUEST_GENERATION_SUCCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { showMessage } from '@/core/navigation/showMessage'
import { isLimitError } from '@/core/network/errors'
import { customToFixed } from '@/core/utils/amounts'
import { getApiErrorMessage, getApiErrorType } from '@/core/utils/errorTexts'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { useAccLoanDep } from '@/features/products/holdings/useProductSummary'
import { TncCallout } from '../../flow/components/notes'
import { kycActionOf } from '../../shared/kyc'
import { codeForTransfer } from '../../shared/transferRequest'
import { formatMobile, inOrder } from '@/core/utils/masks'
import { requestTransaction } from '../state'
import { useSourceAccountList } from '../useSourceAccountList'

const currency = 'AED'

export default function M2MAmountScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_M2M_REQUEST_GENERATION_AMOUNT>) {
  const { t } = useTranslation()
  const { benMobileNo, benName, details, from } = route.params
  const { listing, accounts: listed, suggested } = useSourceAccountList()
  // The order names the account's branch, which only the products contain.
  const { accountProducts, loading, error, fetchProductInfo } = useAccLoanDep('ifMissing')
  const lacksBranches = !accountProducts.length && (loading || Boolean(error))
  const accounts = lacksBranches ? undefined : listed
  const retry = () => {
    fetchProductInfo()
    if (listing.error) listing.retry()
  }
  const [source, setSource] = useSource(accounts, {
    suggested: accounts?.find((one) => sourceId(one) === from) ?? suggested,
    whyNot: unlessActive,
  })
  const limits = { currency, min: 1, max: details.maxAmount, available: availableOf(source) }
  const form = useForm({ amount: '' }, { amount: validAmount(limits) }, { keeps: benMobileNo })
  const title = t('moneyTransfer.m2m.generating.headerTitle')
  const to = { name: benName || details.name, identifier: formatMobile(benMobileNo) }

  const { sendWithCode } = useOrderWithCode(requestTransaction, {
    onSuccess: (order, { amount }) =>
      finishJourney(ROUTE_M2M_REQUEST_GENERATION_SUCCESS, {
        // The bank may return only a reference, which says too little when it is shared.
        order: { amount: Number(amount), currency, benMobileNo, benName, ...order },
        summary: { amount, currency, from: source && describeSource(source), to },
      }),
    onError: (error, { tell }) => {
      const { functional, kyc } = getApiErrorType(t, error)
      const update = kycActionOf(t, error.errorCode)
      if (!update && functional) return form.refuse('amount', functional)
      if (!update && isLimitError(error.errorCode ?? undefined)) return tell()
      if (!update)
        return showMessage(navigation, {
          variant: 'warning',
          heading: t('codes.apiCodes.moneytransfer.MT-title-generic'),
          subHeading: [getApiErrorMessage(t, error), t('moneyTransfer.m2m.generating.nothingLeft')].join('\n'),
          btnText: t('common.back'),
        })
      showMessage(navigation, {
        heading: t('codes.apiCodes.moneytransfer.kyc.title'),
        subHeading: kyc,
        btnText: update.label,
        navTo: update.onPress,
        btnText1: t('moneyTransfer.m2m.generating.seeTransfers'),
        onBtn1Press: () => finishJourney(ROUTE_M2M_GENERATION_TRANSACTION_LIST),
      })
    },
    lost: { navTo: ROUTE_M2M_GENERATION_TRANSACTION_LIST, btnText: t('moneyTransfer.m2m.generating.seeTransfers') },
  })
  const send = ({ amount }: { amount: string }) =>
    sendWithCode(
      {
        amount: customToFixed(amount),
        currency,
        benMobileNo,
        benName,
        senderAccountNo: source?.accountNumber ?? '',
        senderTransferBranch: accountProducts.find((one) => one.accountNumber === source?.accountNumber)?.branch,
      },
      { header: { headerText: title, progress: 1 }, ...codeForTransfer({ source, amount, currency, payee: to.name }) },
    )

  return (
    <Page
      title={title}
      progress={0.66}
      action={{ label: t('moneyTransfer.m2m.generating.send'), disabled: !source, onPress: form.submit(send) }}
    >
      <Parties to={to} />
      <AmountField {...limits} {...form.text('amount')} suggestions={[50, 100, 500]} />
      <SourcePicker
        state={lacksBranches ? { loading, error, retry } : listing}
        sources={accounts}
        value={source}
        onChange={(one) => {
          setSource(one)
          // Clears the bank's message, which was about the previous account.
          form.set('amount', form.values.amount)
        }}
        whyNot={unlessActive}
        needs={{ amount: form.values.amount, currency: limits.currency }}
      />
      {details.isRegistered !== undefined && (
        <InfoMessageRow
          infoMessage={t(
            details.isRegistered
              ? 'moneyTransfer.m2m.generating.registered'
              : 'moneyTransfer.m2m.generating.notRegistered',
            {
              name: inOrder(details.name ?? '') || formatMobile(benMobileNo),
            },
          )}
        />
      )}
      <TncCallout tncType="m2m" />
    </Page>
  )
}
