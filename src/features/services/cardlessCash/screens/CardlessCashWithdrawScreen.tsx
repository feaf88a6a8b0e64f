import { useTranslation } from 'react-i18next'
import { EmptyState, Loaded, Page, PageFooter, PageHeading, useForm } from '@/core/components'
import { HeaderButton } from '@/core/components/headers/HeaderButton'
import { TasksIcon } from '@/core/components/icons/drawings'
import { AmountField } from '@/core/journey/AmountField'
import { SourcePicker } from '@/core/journey/SourcePicker'
import { validAmount } from '@/core/journey/amountRules'
import { availableOf } from '@/core/journey/sources'
import { useSource } from '@/core/journey/useSource'
import { CUSTOMER } from '@/core/navigation/answers'
import { backToDashboard } from '@/core/navigation/navigationService'
import {
  ROUTE_CARDLESS_CASH_PENDING_REQUESTS_SCREEN,
  ROUTE_CARDLESS_CASH_SELECT_ACCOUNT_SCREEN,
  type ROUTE_CASH_WITHDRAW_TRANSFER_SCREEN,
} from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { showMessage } from '@/core/navigation/showMessage'
import { Endpoints } from '@/core/network/endpoints'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useRead } from '@/core/state/useRead'
import { getOtpMessagePayload, OtpSourcePaymentType, OtpTransactionType } from '@/core/utils/otpMessage'
import { useOrderWithCode } from '@/features/access/otp/useOrderWithCode'
import { handleSuccessNavigation } from '../cardlessCashWithdrawUtils'
import { CardlessCashNoAccountsView } from '../components/CardlessCashNoAccountsView'
import { CashWithheld } from '../components/CashWithheld'
import { lookInRequests } from '../lookInRequests'
import {
  ABOVE_MAXIMUM,
  cashAccounts,
  cashlessCardCreateRequest,
  cashlessCardLimitRequest,
  type usableAccounts,
} from '../state'

/** ATMs pay out notes of 100 dirhams. */
const NOTE = 100
const currency = 'AED'

type FormProps = ReturnType<typeof usableAccounts> & { limit?: number; wanted?: string }

function WithdrawalForm({ accounts, suggestedAccount, limit, wanted }: FormProps) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const [account, setAccount] = useSource(accounts, {
    suggested: accounts.find(({ accountNumber }) => accountNumber === wanted) ?? suggestedAccount,
  })
  const accountNumber = account?.accountNumber ?? ''
  const limits = { currency, decimals: 0, min: NOTE, multipleOf: NOTE, max: limit, available: availableOf(account) }
  // `keeps` preserves the amount if the limit fails to load and the form is mounted again.
  const form = useForm({ amount: '' }, { amount: validAmount(limits) }, { keeps: CUSTOMER })

  const { sendWithCode } = useOrderWithCode(cashlessCardCreateRequest, {
    onSuccess: ({ referenceNumber }, { accountNo, amount }) =>
      handleSuccessNavigation(t, { referenceNumber, currency, amountValue: amount, accountNumber: accountNo }),
    onError: ({ errorCode }, { tell }) =>
      errorCode === ABOVE_MAXIMUM
        ? showMessage(navigation, {
            variant: 'error',
            heading: t('cardlessCash.requestFailure'),
            subHeading: t('cardlessCash.maxWithdrawlExceeded'),
            btnText: t('cardlessCash.changeAmount'),
          })
        : tell(),
    errorSection: 'cardlessCash',
    lost: lookInRequests(accountNumber),
  })
  const submit = form.submit(({ amount }) =>
    sendWithCode(
      { accountNo: accountNumber, amount: Number(amount) },
      {
        header: { headerText: t('global.cardlessCash') },
        routeOnTermination: ROUTE_CARDLESS_CASH_PENDING_REQUESTS_SCREEN,
        paramsOnTermination: { productDetails: { accountNumber } },
        generateOtpEndpoint: Endpoints.POSTLOGIN_CUSTOM_OTP_GENERATE,
        generateOtpPayload: getOtpMessagePayload({
          currency,
          amount,
          identifier: accountNumber,
          transactionType: OtpTransactionType.CARDLESS_CASH,
          source: OtpSourcePaymentType.ACCOUNT,
        }),
      },
    ),
  )

  if (Number(limit) < NOTE)
    return (
      <EmptyState
        title={t('cardlessCash.limitReached')}
        text={t('cardlessCash.limitReachedText')}
        action={{ label: t('global.backToDashBoard'), onPress: backToDashboard }}
      />
    )
  const isWithin = (amount: number) => !(amount > Number(limit) || amount > Number(limits.available))
  return (
    <>
      <PageHeading heading={t('cardlessCash.iWantToWithdraw')} intro={t('cardlessCash.amountInMultiplesOf100')} />
      <AmountField autoFocus {...limits} {...form.text('amount')} suggestions={[200, 500, 1000].filter(isWithin)} />
      <SourcePicker
        label={t('cardlessCash.fromThisAccount')}
        sources={accounts}
        value={account}
        onChange={setAccount}
        needs={{ amount: NOTE, currency }}
      />
      <PageFooter action={{ label: t('cardlessCash.getCode'), onPress: submit, disabled: !account }} />
    </>
  )
}

export default function CardlessCashWithdrawScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CASH_WITHDRAW_TRANSFER_SCREEN>) {
  const { t } = useTranslation()
  const isWithheld = useEntitlement().isActionRestricted(ActionKeys.SERVICES_CARDLESSCASH_REQUEST)
  const listing = useRead(cashAccounts, undefined, { skip: isWithheld })
  const limit = useRead(cashlessCardLimitRequest, undefined, { skip: isWithheld })
  const viewAll = {
    label: t('global.viewAllRequests'),
    onPress: () => navigation.navigate(ROUTE_CARDLESS_CASH_SELECT_ACCOUNT_SCREEN),
  }
  if (isWithheld)
    return (
      <Page title={t('global.cardlessCash')}>
        <CashWithheld action={viewAll} />
      </Page>
    )

  const wanted = route.params.accountNumber
  // Customers who come from an account's requests can go back to them.
  const requests = !wanted && (
    <HeaderButton {...viewAll}>
      <TasksIcon />
    </HeaderButton>
  )
  return (
    <Page title={t('global.cardlessCash')} headerRight={requests}>
      <Loaded state={listing}>
        {(sources) =>
          sources.accounts.length === 0 ? (
            <CardlessCashNoAccountsView />
          ) : (
            <Loaded state={limit}>
              {({ availableLimit }) => <WithdrawalForm {...sources} limit={availableLimit} wanted={wanted} />}
            </Loaded>
          )
        }
      </Loaded>
    </Page>
  )
}
