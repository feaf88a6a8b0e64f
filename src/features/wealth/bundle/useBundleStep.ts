import { useDispatch } from 'react-redux'
import { translate } from '@/core/i18n/texts'
import { navigate } from '@/core/navigation/navigationService'
import { ROUTE_NTB_WEALTH_ONBOARDING } from '@/core/navigation/routeNames'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'
import { customerMoreInfoSelector } from '@/features/casa/onboarding/customerRecord'
import { globalStockNTB, investmentAccount, selectCompletedWealthProducts, tamsaSaverNTB } from './state'

const orders = { TSPA: tamsaSaverNTB, GSTA: globalStockNTB, INVESTMENT: investmentAccount }

/** The number of the account that has just been opened, by which the bank knows somebody new. */
export const useNewAccountNumber = () =>
  useAppSelector((state) => customerMoreInfoSelector(state).accountCreated.accountNo)

/** Opens one product of the bundle for somebody new, and leads back to the list of steps, which tells how it went. */
export function useBundleStep(product: keyof typeof orders) {
  const dispatch = useDispatch()
  const casaAccNo = useNewAccountNumber()
  const { send, waiting } = useOrder(orders[product], {
    onSuccess: ({ accountCreated }) => {
      const mark = accountCreated ? 'done' : 'withheld'
      dispatch(selectCompletedWealthProducts({ [product]: mark }))
      navigate(ROUTE_NTB_WEALTH_ONBOARDING)
    },
    // The bank opens each product once, so the list can offer it again.
    lost: { closing: false, navTo: ROUTE_NTB_WEALTH_ONBOARDING, btnText: translate('kit.continue') },
  })
  return { send: (details: object = {}) => send({ data: { ...details, casaAccNo } }), waiting }
}
