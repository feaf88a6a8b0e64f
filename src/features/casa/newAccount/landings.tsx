/*
 * Configures the landing pages of the savings, current and investment accounts. Each screen only
 * picks texts, benefits and routes, and leaves the drawing and the button to one of two
 * components. ProductLanding leads on to a further step, whereas OpeningLanding asks for consents
 * and sends the order itself. Where the wording depends on the customer, the screen reads the
 * segment and picks other text keys, often by appending 'Islamic'.
 */
import { useDispatch } from 'react-redux'
import {
  BasketIcon,
  CalendarIcon,
  ChartIcon,
  EditIcon,
  GlobeIcon,
  RepeatIcon,
  ScaleIcon,
  SwapIcon,
  TargetIcon,
  TransferIcon,
  VaultIcon,
  WalletIcon,
} from '@/core/components/icons/drawings'
import { currentLanguage } from '@/core/i18n/texts'
import {
  ROUTE_CASA_BASIC_SAVINGS_ACCOUNT_DEBIT_CARD,
  ROUTE_CASA_DRIFT_CURRENT_SUCCESS,
  ROUTE_CASA_KAVO_SAVINGS_ACCOUNT_DEBIT_CARD,
  ROUTE_CASA_KAVO_SAVINGS_ACCOUNT_INTEREST_RATE_TABLE,
  ROUTE_CASA_OPEN_WISP_SAVER_NAME_YOUR_DREAM,
  ROUTE_CASA_PRODUCTS_BRIO_SAVER_INTEREST_RATE_TABLE,
  ROUTE_CASA_PRODUCTS_FOREIGN_CURRENCY_ACCOUNT_CHOOSE_CURRENCY,
  ROUTE_CASA_PRODUCTS_GOLD_CREST_INVEST_ACCOUNT,
  ROUTE_CASA_PRODUCTS_GOLD_CREST_INVEST_ACCOUNT_SUCCESS,
  ROUTE_CASA_PRODUCTS_SET_BRIO_SAVER_AMOUNT,
  ROUTE_CASA_SOLEN_BOUNS_INTEREST_RATE_TABLE,
  ROUTE_CASA_SOLEN_BOUNS_SUCCESS,
  ROUTE_CASA_TAMSA_SAVER_ACCOUNT_INTEREST_TABLE,
  ROUTE_CASA_TAMSA_SAVER_CHOOSE_CURRENCY,
  ROUTE_CASA_TAMSA_SAVER_PLUS_ACCOUNT_INTEREST_TABLE,
  ROUTE_CASA_TAMSA_SAVER_PLUS_CHOOSE_CURRENCY,
  ROUTE_CASA_VANTA_MULTIPLIER_ACCOUNT_INTEREST_TABLE,
  ROUTE_CASA_VANTA_MULTIPLIER_ACCOUNT_SUCCESS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnOpen } from '@/core/navigation/useOnOpen'
import { isLetIn } from '@/core/navigation/navigationService'
import { useSegment } from '../shared/segment'
import { callKfsWithAccountCode } from '../shared/state'
import { RenderDepositTAndC, RenderTAndC } from '../shared/termsLinks'
import { basicSavingsOf } from './basicSavings'
import { productCodeOf } from './productCodes'
import { type Benefit, OpeningLanding, ProductLanding } from './ProductLanding'
import {
  createDriftCurrentAccount,
  createGoldCrestInvestAccount,
  createSolenBounsAccount,
  createVantaMultiplierAccount,
} from './state'

/**
 * Only the first row has a `desc`, so it alone carries the link to the product's `rates` screen.
 */
const ratesFirst: Benefit[] = [
  [ChartIcon, 'benefit1', { desc: 'benefit1Desc' }],
  [CalendarIcon, 'benefit2'],
  [WalletIcon, 'benefit3'],
]

/**
 * Without `hasNotice`, the button goes straight to the amount for Islamic customers too.
 */
export const BrioSaverIntroScreen = () => (
  <ProductLanding
    texts="brioSaverAccount.screen1"
    benefits={ratesFirst}
    rates={ROUTE_CASA_PRODUCTS_BRIO_SAVER_INTEREST_RATE_TABLE}
    next={ROUTE_CASA_PRODUCTS_SET_BRIO_SAVER_AMOUNT}
  />
)

/**
 * Text keys count from 1 and the index from 0: GlobeIcon gets foreignCurrencyBenefit1 and
 * WalletIcon foreignCurrencyBenefit3. The order of the icons therefore decides which text they
 * stand beside.
 */
const FcaBenefits: Benefit[] = [GlobeIcon, SwapIcon, WalletIcon].map((icon, at) => [
  icon,
  `benefitList.foreignCurrencyBenefit${at + 1}`,
])

/**
 * This section doesn't use the default key names, so title, subtitle and button are all named.
 * There is no `rates` because no benefit has a link.
 */
export const FcaLandingScreen = () => (
  <ProductLanding
    texts="foreignCurrencyAccount.screen1"
    title="foreignCurrencyTitle"
    subtitle="foreignCurrencySubTitle"
    button="foreignCurrencyButtonTitle"
    benefits={FcaBenefits}
    next={ROUTE_CASA_PRODUCTS_FOREIGN_CURRENCY_ACCOUNT_CHOOSE_CURRENCY}
  />
)

const WispSaverBenefits: Benefit[] = [
  [TargetIcon, 'benefit1'],
  [RepeatIcon, 'benefit2'],
  [WalletIcon, 'benefit3'],
]

export const WispLanding = () => (
  <ProductLanding
    texts="wispSaverAccount.screen1"
    benefits={WispSaverBenefits}
    next={ROUTE_CASA_OPEN_WISP_SAVER_NAME_YOUR_DREAM}
  />
)

/**
 * These keys are nested under `benefits` in the section, unlike the flat ones of most other
 * products here.
 */
const KavoSavingsAccountBenefits: Benefit[] = [
  [BasketIcon, 'benefits.benefit1'],
  [WalletIcon, 'benefits.benefit2'],
  [ChartIcon, 'benefits.benefit3', { desc: 'benefits.benefit3Desc' }],
]

/**
 * `subTitle` differs from the default `subtitle` only by its capital letter, and keys are
 * case-sensitive, so it has to be passed.
 */
export const KavoSavingsLanding = () => (
  <ProductLanding
    texts="kavoSavingsAccount.kavoLandingPage"
    subtitle="subTitle"
    button="nextButton"
    benefits={KavoSavingsAccountBenefits}
    rates={ROUTE_CASA_KAVO_SAVINGS_ACCOUNT_INTEREST_RATE_TABLE}
    next={ROUTE_CASA_KAVO_SAVINGS_ACCOUNT_DEBIT_CARD}
  />
)

export function BasicSavingsLanding() {
  // Subtitle and benefits both depend on the segment and come from one lookup, so they stay in
  // step.
  const { subTitle, benefits } = basicSavingsOf(useSegment().segment)
  // No `rates` is given, so a benefit with a `desc` would link to the published profit rates.
  // `hasNotice` puts the profit payout sheet before the debit card step for Islamic customers.
  return (
    <ProductLanding
      texts="basicSavingsAccount.screen1"
      subtitle={subTitle}
      button="nextButton"
      benefits={benefits}
      hasNotice
      next={ROUTE_CASA_BASIC_SAVINGS_ACCOUNT_DEBIT_CARD}
    />
  )
}

/**
 * An Islamic customer reads `benefit2Islamic`, others `benefit2`. The link label is the same for
 * both.
 */
const TamsaSaverBenifits = (islamic: '' | 'Islamic'): Benefit[] => [
  [GlobeIcon, 'benefit1'],
  [ChartIcon, `benefit2${islamic}`, { desc: 'benefit2Desc' }],
  [WalletIcon, 'benefit3'],
]

/**
 * Islamic customers must accept the profit payout sheet before they choose a currency. Others go
 * there directly.
 */
export function TamsaSaverLanding() {
  const islamic = useSegment().isIslamic ? 'Islamic' : ''
  return (
    <ProductLanding
      texts="tamsaSaverAccount.screen1"
      subtitle={`subtitle${islamic}`}
      benefits={TamsaSaverBenifits(islamic)}
      rates={ROUTE_CASA_TAMSA_SAVER_ACCOUNT_INTEREST_TABLE}
      hasNotice
      next={ROUTE_CASA_TAMSA_SAVER_CHOOSE_CURRENCY}
    />
  )
}

/**
 * The lists differ in length as well as wording, four rows against three, so a suffix on the keys
 * wouldn't be enough.
 */
const TamsaSaverPlusBenifits = (isIslamic: boolean): Benefit[] =>
  isIslamic
    ? [
        [GlobeIcon, 'benefit1'],
        [ScaleIcon, 'islamicBenefit2'],
        [CalendarIcon, 'benefit3'],
        [ChartIcon, 'islamciBenefit4', { desc: 'benefit4Desc' }],
      ]
    : [
        [GlobeIcon, 'benefit1'],
        [ChartIcon, 'benefit2', { desc: 'benefit2Desc' }],
        [WalletIcon, 'benefit3'],
      ]

/**
 * Without `next` the page has no button, and as the button is what opens the payout sheet,
 * `hasNotice` then has no effect.
 */
export function TamsaSaverPlusLanding() {
  const { isIslamic } = useSegment()
  // Somebody who comes for the wealth bundle gets the account with it.
  const isReading = !isLetIn()
  // For Islamic customers `rates` is undefined on purpose: the link then opens the published
  // profit rates instead of the interest table.
  return (
    <ProductLanding
      texts="tamsaSaverPlusAccount.screen1"
      subtitle={isIslamic ? 'islamicSubtitle' : 'subtitle'}
      benefits={TamsaSaverPlusBenifits(isIslamic)}
      rates={isIslamic ? undefined : ROUTE_CASA_TAMSA_SAVER_PLUS_ACCOUNT_INTEREST_TABLE}
      hasNotice
      next={isReading ? undefined : ROUTE_CASA_TAMSA_SAVER_PLUS_CHOOSE_CURRENCY}
    />
  )
}

/**
 * No further step follows, so the button stays disabled until the consents for terms and key facts
 * are given, and then sends the order.
 */
export const VantaMultiplierLanding = () => (
  <OpeningLanding
    texts="vantaMultiplierAccount.screen1"
    benefits={ratesFirst}
    rates={ROUTE_CASA_VANTA_MULTIPLIER_ACCOUNT_INTEREST_TABLE}
    keyFacts="vanta-multiplier"
    terms={RenderDepositTAndC}
    order={createVantaMultiplierAccount}
    success={ROUTE_CASA_VANTA_MULTIPLIER_ACCOUNT_SUCCESS}
  />
)

/**
 * Works like the Vanta page, with its own key facts, order and success route. Keep these three
 * matched when copying it for another product.
 */
export const SolenBounsLanding = () => (
  <OpeningLanding
    texts="solenBounsAccount.screen1"
    benefits={ratesFirst}
    rates={ROUTE_CASA_SOLEN_BOUNS_INTEREST_RATE_TABLE}
    keyFacts="solen-bonus-saver"
    terms={RenderDepositTAndC}
    order={createSolenBounsAccount}
    success={ROUTE_CASA_SOLEN_BOUNS_SUCCESS}
  />
)

/**
 * Only the first benefit has a separate Islamic text. None has a `desc`, so the page needs no
 * `rates`.
 */
const DriftCurrentBenefites = (islamic: '' | 'Islamic'): Benefit[] => [
  [WalletIcon, `benefit1${islamic}`],
  [EditIcon, 'benefit2'],
  [TransferIcon, 'benefit3'],
]

/**
 * Passes key facts but no `terms`, unlike the other pages that open an account directly.
 */
export function DriftCurrentLanding() {
  const islamic = useSegment().isIslamic ? 'Islamic' : ''
  return (
    <OpeningLanding
      texts="driftCurrentAccount.screen1"
      subtitle={`subtitle${islamic}`}
      benefits={DriftCurrentBenefites(islamic)}
      keyFacts="drift-current"
      order={createDriftCurrentAccount}
      success={ROUTE_CASA_DRIFT_CURRENT_SUCCESS}
    />
  )
}

export function GoldCrestInvestAccountScreen({
  route,
}: ScreenProps<typeof ROUTE_CASA_PRODUCTS_GOLD_CREST_INVEST_ACCOUNT>) {
  const dispatch = useDispatch()
  // GOLD_CREST lists only `any`, so the code is GOLDAC whatever the segment.
  const productCode = productCodeOf('GOLD_CREST', useSegment().segment)
  // The request is made only if the route asks for it with `callKfs`. It takes the language in use
  // when the callback runs.
  useOnOpen(() => {
    if (route.params.callKfs) dispatch(callKfsWithAccountCode({ productCode, language: currentLanguage() }))
  })
  // `currency` is handed on to `useOpening` with the order and the success route. Of the pages
  // here, only this one sets it.
  return (
    <OpeningLanding
      texts="goldCrestInvestAccount.screen1"
      benefits={[
        [SwapIcon, 'benefit1'],
        [VaultIcon, 'benefit2'],
        [WalletIcon, 'benefit3'],
      ]}
      keyFacts="gold-crest"
      terms={RenderTAndC}
      order={createGoldCrestInvestAccount}
      success={ROUTE_CASA_PRODUCTS_GOLD_CREST_INVEST_ACCOUNT_SUCCESS}
      currency="XAU"
    />
  )
}
