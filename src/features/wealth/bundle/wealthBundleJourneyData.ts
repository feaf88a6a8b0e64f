import type { KeyIn } from '@/core/i18n/textKeys'
import {
  ROUTE_CASA_TAMSA_SAVER_PLUS_ACCOUNT,
  ROUTE_GLOBAL_STOCK_TRANDING,
  ROUTE_SECURE_LOAN_FACILITY,
  ROUTE_WEALTH_ONBOARDING_INITIAL,
} from '@/core/navigation/routeNames'
import type { Target } from '@/core/navigation/screenProps'
import { linkTo } from '@/core/navigation/screens'
import {
  type BundleProduct,
  WEALTH_BUNDLE_PRODUCT,
  WEALTH_BUNDLE_PRODUCT_ISLAMIC,
} from '@/features/casa/onboarding/wealthBundle/products'

const { TAMSA_SAVER, GLOBAL_TRADING, INVEST_ACCOUNT, SECURED_LOAN } = WEALTH_BUNDLE_PRODUCT
const { TAMSA_SAVER_IS, INVEST_ACCOUNT_IS } = WEALTH_BUNDLE_PRODUCT_ISLAMIC

/** The slides of the start screen. Their texts are keys in `investment`. */
export const JourneySetupPagination = [
  {
    image: 'UAEnational_psb_prb_topbanner.png',
    title: 'startInvesting.investmentSol',
    text: 'startInvesting.wideRangeInvestment',
  },
  { image: 'iStock-1097819178.png', title: 'startInvesting.financingSol', text: 'startInvesting.dynamicFinancingSol' },
  {
    image: 'architecture-buildings-business-city-358502.png',
    title: 'startInvesting.globalStoc',
    text: 'startInvesting.internationalStock',
  },
] as const

/** A product to choose. Its texts are keys in `investment`. */
type Card = {
  id: BundleProduct
  title: KeyIn<'codes.wealthOnboarding.investment'>
  subTitle: KeyIn<'codes.wealthOnboarding.investment'>
  details: Target
}

const investmentCard = {
  title: 'investmentAccount' as const,
  details: linkTo(ROUTE_WEALTH_ONBOARDING_INITIAL, { isNTB: true, hideCta: true, showInfo: true }),
}

export const InvestData: Card[] = [
  { ...investmentCard, id: INVEST_ACCOUNT, subTitle: 'investmentAccountText' },
  {
    id: TAMSA_SAVER,
    title: 'tamsaSaver',
    subTitle: 'tamsaSaverText',
    details: linkTo(ROUTE_CASA_TAMSA_SAVER_PLUS_ACCOUNT),
  },
  {
    id: GLOBAL_TRADING,
    title: 'globalTrading',
    subTitle: 'globalTradingText',
    details: linkTo(ROUTE_GLOBAL_STOCK_TRANDING),
  },
  {
    id: SECURED_LOAN,
    title: 'securedLoanFacilit',
    subTitle: 'securedLoanText',
    details: linkTo(ROUTE_SECURE_LOAN_FACILITY),
  },
]

export const IslamicData: Card[] = [
  { ...investmentCard, id: INVEST_ACCOUNT_IS, subTitle: 'isLamicCustomer.buildingPortfolio' },
  {
    id: TAMSA_SAVER_IS,
    title: 'tamsaSaverIslamic',
    subTitle: 'isLamicCustomer.plusAccounts',
    details: linkTo(ROUTE_CASA_TAMSA_SAVER_PLUS_ACCOUNT),
  },
]

const investmentStep = {
  id: INVEST_ACCOUNT,
  title: 'steps.investmentAcc',
  description: 'steps.investmentAccDisc',
  beforeDes: 'steps.setupInvestment',
  errorDescription: 'steps.investmentAccErrorDisc',
  btnLabel: 'InitiateInvestmentAccount',
} as const

type StepKey = KeyIn<'codes.wealthOnboarding.bundlePreposition.initiateWealthJourney'>
type Step = { id: BundleProduct; product?: BundleProduct } & Record<
  'title' | 'description' | 'beforeDes' | 'errorDescription' | 'btnLabel',
  StepKey
>

/** The setup of each product, in order. The texts are keys in `bundlePreposition.initiateWealthJourney`. */
const JourneyProgressSteps = [
  {
    id: TAMSA_SAVER,
    title: 'steps.tamsaSteps',
    description: 'steps.tamsaStepsDisc',
    beforeDes: 'steps.setupTamsaSaver',
    errorDescription: 'steps.tamsaStepsErrorDisc',
    btnLabel: 'initiateTamsaSaver',
  },
  {
    id: GLOBAL_TRADING,
    title: 'steps.globalStocks',
    description: 'steps.globalStocksDisc',
    beforeDes: 'steps.setupGlobal',
    errorDescription: 'steps.globalStocksErrorDisc',
    btnLabel: 'initGlobalStovkTrading',
  },
  investmentStep,
  {
    id: SECURED_LOAN,
    title: 'steps.SecuredLoan',
    description: 'steps.securedLoanDisc',
    beforeDes: 'steps.setupSecuredLoan',
    errorDescription: 'steps.securedLoanErrorDisc',
    btnLabel: 'InitiateSecuredLoanfacility',
  },
] satisfies Step[]

const JourneyIslProgressStep = [
  {
    id: TAMSA_SAVER,
    product: TAMSA_SAVER_IS,
    title: 'steps.tamsaSaverIslamic',
    description: 'steps.tamsaStepsDiscIslamic',
    beforeDes: 'steps.setupTamsaSaverIslamic',
    errorDescription: 'steps.tamsaStepsErrorDiscIslamic',
    btnLabel: 'initiateTamsaSaverIsLamic',
  },
  { ...investmentStep, product: INVEST_ACCOUNT_IS },
] satisfies Step[]

/** An Islamic `product` uses the setup and the status of its conventional counterpart (`id`), but its own texts. */
export const stepsFor = (products: BundleProduct[]) => [
  ...JourneyProgressSteps.filter(({ id }) => products.includes(id)),
  ...JourneyIslProgressStep.filter(({ product }) => products.includes(product)),
]
