import { useTranslation } from 'react-i18next'
import { AccountRow, ListPage, ProductType } from '@/core/components'
import { useSegmentTexts } from '@/core/i18n/useSegmentTexts'
import { unlessActive } from '@/core/journey/sources'
import type { ROUTE_CARD_BOOK_A_DEAL_ACCOUNT_SELECTION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { accLoanDep } from '@/features/products/holdings/state'
import { getProductInfo } from '@/features/products/shared/productInfo'
import type { DestinationAccount } from '../booking'

export default function AccountSelection({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CARD_BOOK_A_DEAL_ACCOUNT_SELECTION>) {
  const { t } = useTranslation()
  const text = useSegmentTexts('productCreditCard.creditCards.maintainence.bookDeal')
  const summary = useRead(accLoanDep)
  const accounts = summary.response?.products?.acc?.filter(
    ({ currency, status }) => currency === 'AED' && !unlessActive({ status }),
  )
  const choose = (destinationAccount: DestinationAccount) => {
    route.params.onAccountSelect({ transferType: 'OWN_VELMORA_ACCOUNT', destinationAccount })
    navigation.goBack()
  }
  return (
    <ListPage
      title={text('screenTitle')}
      heading={text('accountSelection.selectVelmoraAccountLabel')}
      state={summary}
      items={accounts}
      empty={text('accountSelection.noAccountTitle')}
      row={(account) => {
        const { name = '', identifier, amount, currency } = getProductInfo(ProductType.Account, account, t)
        return (
          <AccountRow
            {...{ name, identifier, amount, currency }}
            onSelect={() => choose({ accountNo: account.accountNo, accountShortName: name })}
          />
        )
      }}
    />
  )
}
