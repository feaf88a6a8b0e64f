import { BanknoteIcon, EditIcon } from '@/core/components/icons/drawings'
import { ROUTE_CASA_DEPOSITS_AMEND_DEPOSIT, ROUTE_CASA_DEPOSITS_REDEEM_DEPOSIT } from '@/core/navigation/routeNames'
import { ActionKeys } from '@/core/session/actionKeys'
import { getCurrencyFormattedString } from '@/core/utils/amounts'
import { getFormattedDate } from '@/core/utils/dates'
import type { Translate } from '@/core/utils/errorTexts'
import { getString } from '@/core/utils/texts'
import { OZA_BOOST_PRODUCT_CODE } from './depositTypes'
import {
  ACTION_OPTIONS,
  type ActionKey,
  type ActionTarget,
  PRODUCT_INFO_OPTIONS,
  type ProductActionItem,
  type ProductDataSection,
} from '../productActions'
import type { DepositDetails } from '../types'
import '../accounts/texts'
import '../texts'

/**
 * A deposit's details already stand under its balance, so only the two changes to it are actions. That of a savings
 * group allows neither: it ends by leaving the group.
 */
export const getDepositsImmediateActions = ({ accountType }: DepositDetails): ActionKey[] =>
  accountType === OZA_BOOST_PRODUCT_CODE ? [] : [ACTION_OPTIONS.AMEND_DEPOSIT, ACTION_OPTIONS.REDEEM_DEPOSIT]

export const getDepositsActionItems = (_deposit: DepositDetails, t: Translate): ProductActionItem[] => [
  {
    key: ACTION_OPTIONS.AMEND_DEPOSIT,
    title: t('productActions.amendDeposit'),
    imageIcon: EditIcon,
    restrictKeys: [ActionKeys.DEPOSITS_VIEW],
  },
  {
    key: ACTION_OPTIONS.REDEEM_DEPOSIT,
    title: t('productActions.redeemDeposit'),
    imageIcon: BanknoteIcon,
    restrictKeys: [ActionKeys.DEPOSITS_VIEW],
  },
]

export function getDepositsNavigationTo(key: ActionKey, params: object): ActionTarget | undefined {
  if (key === ACTION_OPTIONS.AMEND_DEPOSIT) return { route: ROUTE_CASA_DEPOSITS_AMEND_DEPOSIT, params }
  if (key === ACTION_OPTIONS.REDEEM_DEPOSIT) return { route: ROUTE_CASA_DEPOSITS_REDEEM_DEPOSIT, params }
  return undefined
}

export function getDepositsDetailsData(deposit: DepositDetails, t: Translate): ProductDataSection[] {
  const { depositCurrency: currency, interestRate, nickname = '' } = deposit
  const text = (key: string) => t(`products.depositDetails.${key}`)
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
