import { AdjustVelmoraEventCodes } from '@/core/analytics/attribution'
import { THEMES, USERTYPES } from '@/themes/segments'
import { getSelectedTheme } from '@/themes/selectTheme'
import { AccountTypes, ProductTypes } from '../../shared/casaConstants'

const { CONVENTIONAL, ISLAMIC, OZA, NONE } = ProductTypes
const { CURRENT_ACCOUNT: CURRENT, SAVINGS_ACCOUNT: SAVINGS } = AccountTypes

export const AccountProductCodes = {
  OzaSmart: 'CURNEW',
  OzaSalaried: 'CURSMT',
  OzaSavings: 'SAVOZA',
  ConvCurrent: 'CURCOB',
  ConvSavings: 'SAVCOB',
  ConvCurrentGold: 'CUGCOB',
  ConvSavingsGold: 'SAGCOB',
  IslamicCurrent: 'ICRCOB',
  IslamicSavings: 'IMDCOB',
  IslamicCurrentGold: 'ISGCOB',
  IslamicSavingsGold: 'IMGCOB',
} as const

/** In the order of the tabs. */
export const OzaProducts = { OZA_SMART: 'ozaSmart', OZA_SALARIED: 'ozaSalaried', OZA_SAVINGS: 'ozaSavings' } as const

export type AccountChoice = { gold: boolean; productType: ProductTypes; accountType: string }

const product = (
  code: keyof typeof AccountProductCodes,
  productType: ProductTypes,
  accountType: string,
  productLabel = accountType,
) => ({
  productCode: AccountProductCodes[code],
  productLabel,
  choice: { isGold: code.endsWith('Gold'), productType, accountType },
})

const products = [
  product('OzaSmart', OZA, OzaProducts.OZA_SMART),
  product('OzaSalaried', OZA, OzaProducts.OZA_SALARIED),
  product('OzaSavings', OZA, OzaProducts.OZA_SAVINGS),
  product('ConvCurrent', CONVENTIONAL, CURRENT, 'conventionalCurrent'),
  product('ConvSavings', CONVENTIONAL, SAVINGS, 'conventionalSavings'),
  product('ConvCurrentGold', CONVENTIONAL, CURRENT, 'conventionalGoldCurrent'),
  product('ConvSavingsGold', CONVENTIONAL, SAVINGS, 'conventionalGoldSavings'),
  product('IslamicCurrent', ISLAMIC, CURRENT, 'islamicCurrent'),
  product('IslamicSavings', ISLAMIC, SAVINGS, 'islamicSavings'),
  product('IslamicCurrentGold', ISLAMIC, CURRENT, 'islamicGoldCurrent'),
  product('IslamicSavingsGold', ISLAMIC, SAVINGS, 'islamicGoldSavings'),
]

export const getProductSelectedFromProductCode = (code: string) =>
  products.find(({ productCode }) => productCode === code)?.choice ?? {
    isGold: false,
    productType: NONE,
    accountType: '',
  }

export function getProductCodeLabel(isGold: boolean, productType: ProductTypes, accountType: string) {
  const found = products.find(
    ({ choice }) =>
      choice.productType === productType &&
      choice.accountType === accountType &&
      (productType === OZA || choice.isGold === isGold),
  )
  return { productCode: found?.productCode ?? '', productLabel: found?.productLabel ?? '' }
}

export function getTabIndex(code: string) {
  const { productType, accountType } = getProductSelectedFromProductCode(code)
  if (productType === OZA) return Object.values<string>(OzaProducts).indexOf(accountType)
  return productType === CONVENTIONAL ? 1 : 0
}

export function getThemeToApplyAsPerProduct(gold: boolean, productType: ProductTypes): string {
  if (productType === ISLAMIC) return gold ? THEMES.ISLAMICGOLD : THEMES.ISLAMIC
  return gold && productType === CONVENTIONAL ? THEMES.CONVENTIONALGOLD : THEMES.CONVENTIONAL
}

export const retailIn = (userSegments: string) => ({ userSegments, userType: USERTYPES.RETAIL, countryCode: 'AE' })

export const getThemeToApply = (gold: boolean, productType: ProductTypes) =>
  getSelectedTheme(retailIn(getThemeToApplyAsPerProduct(gold, productType)))

const ozaEvents: Record<string, string> = {
  ozaSavings: 'CASA_OzaSavings_Benefits_SelectAccount',
  ozaSmart: 'CASA_OzaSmart_Benefits_SelectAccount',
  ozaSalaried: 'CASA_OzaSalary_Benefits_SelectAccount',
}
export const getGaEvent = (ozaProduct: string) => ozaEvents[ozaProduct] ?? ''

export function getAdjustEventTabChanged(conventional: boolean, gold = false) {
  if (gold) return conventional ? 'Step_27_1_Gold_Conventional_Account' : 'Step_27_Gold_Islamic_Account'
  return conventional ? 'Step_10_Conventional_Account' : 'Step_12_Islamic_Account'
}

/** By product: the attribution events for viewing and for confirming it. */
const steps: Record<string, AdjustStep[]> = {
  islamicCurrent: ['Step_12_1_Islamic_Current_Account', 'Step_13_1_Islamic_Select_Current_Account'],
  islamicSavings: ['Step_12_2_Islamic_Saving_Account', 'Step_13_2_Islamic_Select_Saving_Account'],
  conventionalCurrent: ['Step_10_1_Conventional_Current_Account', 'Step_11_1_Conventional_Select_Current_Account'],
  conventionalSavings: ['Step_10_2_Conventional_Saving_Account', 'Step_11_2_Conventional_Select_Saving_Account'],
  islamicGoldCurrent: ['Step_28_Gold_Islamic_Current_Account'],
  islamicGoldSavings: ['Step_29_Gold_Islamic_Saving_Account'],
  conventionalGoldCurrent: ['Step_28_1_Gold_Conventional_Current_Account'],
  conventionalGoldSavings: ['Step_29_1_Gold_Conventional_Saving_Account'],
}
export type AdjustStep = keyof typeof AdjustVelmoraEventCodes

export const labelOf = ({ gold, productType, accountType }: AccountChoice) =>
  getProductCodeLabel(gold, productType, accountType).productLabel
export const getAdjustEventProductSelection = (choice: AccountChoice) => steps[labelOf(choice)]?.[0]
export const getAdjustEventAccountSelection = (choice: AccountChoice) => steps[labelOf(choice)]?.[1]
