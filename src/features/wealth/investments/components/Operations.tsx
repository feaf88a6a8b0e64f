import { useTranslation } from 'react-i18next'
import { useNavigation } from '@/core/navigation/screenProps'
import { usePermissionFilter } from '@/core/session/useEntitlement'
import type { Amount } from '@/core/utils/amounts'
import { RoundAction, RoundActions } from '@/features/products/page/components/RoundAction'
import type { InvestmentProduct } from '@/features/products/holdings/types'
import { useAccLoanDep } from '@/features/products/holdings/useProductSummary'
import { isActiveCasaAccount } from '@/features/products/shared/productUtilities'
import { isSell } from '../investmentHelpers'
import { getOperationsArr } from '../operations'
import type { TransactionType } from '../types'

/** Withdrawals are disabled if the investment is empty, and payments if the customer has no account to pay from. */
export function Operations({ product, balance }: { product: InvestmentProduct; balance: Amount }) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  const { filter } = usePermissionFilter()
  const { accountProducts, investmentProducts: isKnown } = useAccLoanDep()
  // While the accounts are unknown, payments stay enabled and the next step checks them.
  const cannotPay = Boolean(isKnown) && !isActiveCasaAccount(accountProducts)
  const isDisabled = (type?: TransactionType) => type && (isSell(type) ? !Number(balance) : cannotPay)
  return (
    <RoundActions>
      {filter(getOperationsArr(t, product)).map(({ title, icon, type, target }) => (
        <RoundAction
          key={title}
          title={title}
          icon={icon}
          disabled={isDisabled(type)}
          onPress={() => navigation.navigate(target.route, target.params)}
        />
      ))}
    </RoundActions>
  )
}
