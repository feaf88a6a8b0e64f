import { WEALTH_BUNDLE_PRODUCT } from '@/features/casa/onboarding/wealthBundle/products'
import './texts'

export const { TAMSA_SAVER, GLOBAL_TRADING, INVEST_ACCOUNT, SECURED_LOAN } = WEALTH_BUNDLE_PRODUCT
