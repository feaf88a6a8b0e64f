import { BanknoteIcon, EditIcon } from '@/core/components/icons/drawings'
import type { KeyIn, Translate } from '@/core/i18n/textKeys'
import { ROUTE_CASA_DEPOSITS_AMEND_DEPOSIT, ROUTE_CASA_DEPOSITS_REDEEM_DEPOSIT } from '@/core/navigation/routeNames'
import { linkTo } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { getFormattedDate } from '@/core/utils/dates'
import { getString } from '@/core/utils/texts'
import { type ActionEntry, itemsOf, offeredOf, targetOf } from '../shared/actionTable'
import { ACTION_OPTIONS, type ActionKey, PRODUCT_INFO_OPTIONS, type ProductDataSection } from '../shared/productActions'
import type { DepositDetails } from '../shared/types'
import '../texts'
import { OZA_BOOST_PRODUCT_CODE } from './depositTypes'

/** A savings group's deposit can't be changed or redeemed. It ends when the customer leaves the group. */
const isOwn = ({ accountType }: DepositDetails) => accountType !== OZA_BOOST_PRODUCT_CODE

/** A deposit's actions. None opens the details, because the page shows them already. */
const actions: ActionEntry<DepositDetails>[] = [
  {
    key: ACTION_OPTIONS.AMEND_DEPOSIT,
    title: 'productActions.amendDeposit',
    imageIcon: EditIcon,
    restrictKeys: [ActionKeys.DEPOSITS_VIEW],
    when: isOwn,
    target: (productDetails) => linkTo(ROUTE_CASA_DEPOSITS_AMEND_DEPOSIT, { productDetails }),
  },
  {
    key: ACTION_OPTIONS.REDEEM_DEPOSIT,
    title: 'productActions.redeemDeposit',
    imageIcon: BanknoteIcon,
    restrictKeys: [ActionKeys.DEPOSITS_VIEW],
    when: isOwn,
    target: (productDetails) => linkTo(ROUTE_CASA_DEPOSITS_REDEEM_DEPOSIT, { productDetails }),
  },
]

export const getDepositsImmediateActions = (deposit: DepositDetails) => offeredOf(actions, deposit)
export const getDepositsActionItems = (deposit: DepositDetails, t: Translate) => itemsOf(t, actions, deposit)
export const getDepositsNavigationTo = (key: ActionKey, deposit: DepositDetails, t: Translate) =>
  targetOf(actions, key, deposit, t)

export function getDepositsDetailsData(deposit: DepositDetails, t: Translate): ProductDataSection[] {
  const { depositCurrency: currency, interestRate, nickname = '' } = deposit
  const text = (key: KeyIn<'products.depositDetails'>) => t(`products.depositDetails.${key}`)
  return [
    {
      title: text('depositInfo'),
      data: [
        {
          key: PRODUCT_INFO_OPTIONS.NICKNAME,
          info: t('global.nickname'),
          detail: nickname,
          emptyStateData: text('enterYourNickname'),
          navigatable: true,
          nickName: true,
          restrictKeys: [ActionKeys.DEPOSITS_VIEW, ActionKeys.PRODUCTS_NICKNAME_VIEW],
        },
        {
          key: PRODUCT_INFO_OPTIONS.DEPOSIT_NUMBER,
          info: text('depositNumber'),
          detail: deposit.depositAcctNo ?? '',
          copyable: true,
        },
        {
          key: PRODUCT_INFO_OPTIONS.INTEREST,
          info: text('interestRate'),
          detail: getString(interestRate) && `${interestRate}%`,
        },
        {
          key: PRODUCT_INFO_OPTIONS.DEPOSIT_DATE,
          info: text('depositDate'),
          detail: getFormattedDate(deposit.depositDate),
        },
        {
          key: PRODUCT_INFO_OPTIONS.MATURITY_DATE,
          info: text('maturityDate'),
          detail: getFormattedDate(deposit.maturityDate),
        },
        {
          key: PRODUCT_INFO_OPTIONS.MATURITY_AMOUNT,
          info: text('maturityAmount'),
          detail: getCurrencyFormattedString(deposit.maturityAmount, currency),
        },
        {
          key: PRODUCT_INFO_OPTIONS.CREDIT_ACCOUNT,
          info: text('creditAccount'),
          detail: deposit.creditAccount ?? '',
        },
      ],
    },
  ]
}
