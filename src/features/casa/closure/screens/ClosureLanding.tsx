import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { ResultPage } from '@/core/components'
import { PageHeader } from '@/core/components/layouts/Page'
import { useTexts } from '@/core/i18n/useTexts'
import {
  ROUTE_CASA_ACCOUNT_CLOSURE_LANDING,
  ROUTE_CASA_ACCOUNT_CLOSURE_POST_CHECKS,
  ROUTE_CASA_ACOUNT_CLOSURE_PRE_CHECK_ERROR_SCREEN,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useLazyRead } from '@/core/state/useOrder'
import { getProductName } from '@/core/utils/products'
import { showCasaError } from '../../shared/errorCodes'
import { clearClosureReason, internalChecks, obstaclesIn } from '../state'
import ClosureInternalChecks from './ClosureInternalChecks'

export default function ClosureLanding({ navigation, route }: ScreenProps<typeof ROUTE_CASA_ACCOUNT_CLOSURE_LANDING>) {
  const { t } = useTranslation()
  const text = useTexts('codes.casa.accountClosure.screen1')
  const dispatch = useDispatch()
  const { productDetails, saxoAccountDetails: metal } = route.params
  const summary = useAppSelector((state) => state.commonState.accountSummary.response)
  // Don't mix fields of these records: `summary` may belong to another account.
  const account =
    productDetails ??
    (metal
      ? {
          ...metal,
          accountNumber: metal.accountNo ?? metal.accountNumber,
          accountDescription: getProductName(t, `${metal.currency}INV`),
        }
      : summary)
  const { accountNumber = '', currency, availableBalance } = account ?? {}
  const title = productDetails?.nickname || productDetails?.title || account?.accountDescription || ''
  const accountClosureTitle = text('header', { title })

  const { send, waiting } = useLazyRead(internalChecks, {
    onSuccess: ({ hasCreditCard }) => {
      dispatch(clearClosureReason())
      navigation.navigate(ROUTE_CASA_ACCOUNT_CLOSURE_POST_CHECKS, {
        accountClosureTitle,
        title,
        accountNumber,
        currency,
        availableBalance,
        hasCreditCard,
      })
    },
    onError: (error, more) => {
      const preCheckErrors = obstaclesIn(error)
      if (!preCheckErrors) return showCasaError(error, more)
      navigation.navigate(ROUTE_CASA_ACOUNT_CLOSURE_PRE_CHECK_ERROR_SCREEN, { errorData: { preCheckErrors, title } })
    },
  })
  if (waiting) return <ClosureInternalChecks />
  return (
    <ResultPage
      variant="info"
      header={<PageHeader title={accountClosureTitle} />}
      title={text('desc')}
      text={text('subDesc')}
      action={{ label: text('keepAccount'), onPress: () => navigation.goBack() }}
      secondary={{ label: text('closeAccount'), onPress: () => send({ accountNumber }) }}
    />
  )
}
