import { useDispatch } from 'react-redux'
import { translate } from '@/core/i18n/texts'
import { navigate } from '@/core/navigation/navigationService'
import { ROUTE_NTB_WEALTH_ONBOARDING } from '@/core/navigation/routeNames'
import type { ApiFailure } from '@/core/state/requestState'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'
import { customerMoreInfoSelector } from '@/features/casa/onboarding/customerRecord'
import { errorIdOf } from '@/features/casa/onboarding/errors/errorIdOf'
import type { BundleProduct } from '@/features/casa/onboarding/wealthBundle/products'
import {
  type Completed,
  globalStockNTB,
  investmentAccount,
  selectCompletedWealthProducts,
  tamsaSaverNTB,
} from '@/features/casa/onboarding/wealthBundle/state'
import '../shared/texts'

const orders = { TSPA: tamsaSaverNTB, GSTA: globalStockNTB, INVESTMENT: investmentAccount }

/** The number of the account just opened. The bank identifies a new customer by it. */
export const useNewAccountNumber = () =>
  useAppSelector((state) => customerMoreInfoSelector(state).accountCreated.accountNo)

/**
 * The message for a new customer's lost order. The bank carries out each of these only once, so the order can be
 * repeated and the journey goes on.
 */
export const mayRepeat = () => ({
  closing: false,
  subHeading: translate('codes.wealthOnboarding.mayRepeat'),
  btnText: translate('common.continue'),
  navTo: undefined,
})

/** Marks a product's setup as finished and returns to the list of steps. A refused product doesn't block the others. */
export function useStepEnd(product: BundleProduct) {
  const dispatch = useDispatch()
  const end = (mark: Completed[BundleProduct]) => {
    dispatch(selectCompletedWealthProducts({ [product]: mark }))
    navigate(ROUTE_NTB_WEALTH_ONBOARDING)
  }
  const onError = (error: ApiFailure, { tell }: { tell: () => void }) => (errorIdOf(error) ? end('refused') : tell())
  return { end, onError }
}

/** Opens one product of the bundle for a new customer. */
export function useBundleStep(product: keyof typeof orders) {
  const casaAccNo = useNewAccountNumber()
  const { end, onError } = useStepEnd(product)
  const { send, waiting } = useOrder(orders[product], {
    onSuccess: ({ accountCreated }) => end(accountCreated === false ? 'withheld' : 'done'),
    onError,
    lost: mayRepeat(),
  })
  return { send: (details: object = {}) => send({ data: { ...details, casaAccNo } }), waiting }
}
