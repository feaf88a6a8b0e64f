import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { ProductType } from '@/core/components/products/productTypes'
import { useTexts } from '@/core/i18n/useTexts'
import { usePrice } from '@/core/journey/usePrice'
import { backToDashboard } from '@/core/navigation/navigationService'
import { useNavigation } from '@/core/navigation/screenProps'
import { showMessage } from '@/core/navigation/showMessage'
import type { OrderHandlers } from '@/core/state/useOrder'
import '@/features/products/page/texts'
import { hasEnded } from '@/features/products/shared/hasEnded'
import type { DepositDetails } from '@/features/products/shared/types'
import { depositDetails } from '@/features/products/state'
import { balanceOf } from './depositRules'

type Refused = NonNullable<OrderHandlers<unknown, unknown>['onError']>

/** The deposit with its current balance. It may have been renewed, with its interest, since the page was opened. */
export function useDeposit(known: DepositDetails = {}) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const navigation = useNavigation()
  const text = useTexts('codes.casa.common')
  const { depositAcctNo: accountNumber, dealReferenceNumber, branch } = known
  const balanceIn = (details?: DepositDetails | null) => (details && balanceOf(details)) ?? balanceOf(known)
  const price = usePrice(depositDetails, { accountNumber, branch }, (details) => Number(balanceIn(details)), {
    skip: !accountNumber,
    known,
    changed: text('balanceChanged'),
  })
  const { response } = price

  /** The `onError` of an order: if the deposit has ended, no retry helps, and the journey ends. */
  const unlessEnded =
    (onError: Refused): Refused =>
    async (error, more) => {
      if (!(await hasEnded(dispatch, error, ProductType.Deposit, accountNumber, dealReferenceNumber)))
        return onError(error, more)
      showMessage(navigation, {
        closing: true,
        heading: t('products.ended.title'),
        subHeading: t('products.ended.text'),
        btnText: t('common.backToHome'),
        navTo: backToDashboard,
      })
    }
  return { deposit: { ...known, ...response, currentBalance: balanceIn(response) }, price, unlessEnded }
}
