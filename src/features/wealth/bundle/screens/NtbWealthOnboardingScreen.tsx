import { useTranslation } from 'react-i18next'
import { InfoMessageRow, Page, rules, StepsProgress, useForm } from '@/core/components'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { useTexts } from '@/core/i18n/useTexts'
import { ConsentLine } from '@/core/journey/ConsentLine'
import {
  ROUTE_LOGIN_SETUP_USERNAME,
  ROUTE_NTB_GLOBAL_STOCK_SURVEY,
  ROUTE_REVIEW_KEY_FACT,
  ROUTE_TAMSA_SAVER_PLUS_KFS,
  ROUTE_WEALTH_ONBOARDING_INITIAL,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useAppSelector } from '@/core/state/useAppSelector'
import { pageUrl } from '@/core/utils/pageUrl'
import { WEALTH_BUNDLE_PRODUCT, WEALTH_BUNDLE_PRODUCT_ISLAMIC } from '@/features/casa/onboarding/wealthBundle/products'
import { activeProductsSelector, type Completed } from '@/features/casa/onboarding/wealthBundle/state'
import { useWealthLombard } from '../../securedLoan/useWealthLombard'
import { useBundleStep } from '../useBundleStep'
import { useExit } from '../useExit'
import { stepsFor } from '../wealthBundleJourneyData'

/** The setup of the chosen products, one after the other. */
export default function NtbWealthOnboardingScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const w = useTexts('codes.wealthOnboarding.bundlePreposition.initiateWealthJourney')
  const end = useTexts('codes.wealthOnboarding.bundlePreposition.confirmation')
  const products = useAppSelector(activeProductsSelector)
  const completed = useAppSelector((state) => state.wealthBundle.completedProducts.selectedItem)
  const savings = useBundleStep(WEALTH_BUNDLE_PRODUCT.TAMSA_SAVER)
  const form = useForm({ hasReadKeyFacts: false }, { hasReadKeyFacts: rules.required() }, { keeps: false })

  const investment = completed?.[WEALTH_BUNDLE_PRODUCT.INVEST_ACCOUNT]
  // The loan requires the investment account. Before that is open, the bank would refuse every customer.
  const loan = useWealthLombard(products.includes(WEALTH_BUNDLE_PRODUCT.SECURED_LOAN) && investment === 'done')
  const marks: Completed = {
    ...(investment && investment !== 'done' && { [WEALTH_BUNDLE_PRODUCT.SECURED_LOAN]: 'refused' }),
    ...(loan.data.isValid === false && { [WEALTH_BUNDLE_PRODUCT.SECURED_LOAN]: 'withheld' }),
    ...(loan.data.hasFacility && { [WEALTH_BUNDLE_PRODUCT.SECURED_LOAN]: 'done' }),
    ...completed,
  }
  const steps = stepsFor(products)
  const current = steps.find(({ id }) => !marks[id])
  const isWaiting = savings.waiting || (current?.id === WEALTH_BUNDLE_PRODUCT.SECURED_LOAN && loan.loading)
  const isWhole = steps.every(({ id }) => marks[id] === 'done')

  const describe = ({ id, description, errorDescription, beforeDes }: (typeof steps)[number]) => {
    if (marks[id] === 'refused' && id !== WEALTH_BUNDLE_PRODUCT.GLOBAL_TRADING) return w('steps.refused')
    if (marks[id]) return w(marks[id] === 'done' ? description : errorDescription)
    return id === WEALTH_BUNDLE_PRODUCT.SECURED_LOAN && loan.data.isValid
      ? `${w(beforeDes)}\n${w('steps.setupEligibilitySecureloan')}`
      : w(beforeDes)
  }
  const begin = {
    [WEALTH_BUNDLE_PRODUCT.TAMSA_SAVER]: form.submit(() => savings.send({ isKycReceived: true })),
    [WEALTH_BUNDLE_PRODUCT.GLOBAL_TRADING]: () => navigation.navigate(ROUTE_NTB_GLOBAL_STOCK_SURVEY),
    [WEALTH_BUNDLE_PRODUCT.INVEST_ACCOUNT]: () => navigation.navigate(ROUTE_WEALTH_ONBOARDING_INITIAL, { isNTB: true }),
    [WEALTH_BUNDLE_PRODUCT.SECURED_LOAN]: () => navigation.navigate(ROUTE_REVIEW_KEY_FACT),
  }
  const isIslamic = products.includes(WEALTH_BUNDLE_PRODUCT_ISLAMIC.TAMSA_SAVER_IS)
  // The bundle's own key facts statement covers the conventional accounts only.
  const kfs = isIslamic
    ? pageUrl('KEY_FACTS_TAMSA_SAVER_PLUS_URL')
    : () => navigation.navigate(ROUTE_TAMSA_SAVER_PLUS_KFS)
  const logIn = { label: t('common.logIn'), onPress: () => navigation.navigate(ROUTE_LOGIN_SETUP_USERNAME) }
  const exit = useExit('initiateWealthJourney', { isOnlyWayOut: Boolean(current) })
  useBackKey(current ? undefined : logIn.onPress)

  return (
    <Page
      {...(current ? exit : { onBack: false, onExit: false })}
      title={t('codes.wealthOnboarding.investment.headerTitle')}
      heading={current ? w(current === steps[0] ? 'title' : 'title2') : end(isWhole ? 'title' : 'partlyTitle')}
      intro={current ? w('disc') : end(isWhole ? 'desc' : 'partlyDesc')}
      action={current ? { label: w(current.btnLabel), onPress: begin[current.id], loading: isWaiting } : logIn}
      footer={
        current?.id === WEALTH_BUNDLE_PRODUCT.TAMSA_SAVER && (
          <ConsentLine
            {...form.choice('hasReadKeyFacts')}
            text={`${w('kfsPart1')} <kfs>${w('kfsPart2')}</kfs> ${w(isIslamic ? 'kfsPart3Islamic' : 'kfsPart3')}`}
            links={{ kfs }}
          />
        )
      }
    >
      <StepsProgress
        progressSteps={steps.map((step, at) => ({
          id: marks[step.id] ? '!' : at + 1,
          heading: w(step.title),
          description: describe(step),
          label: marks[step.id],
        }))}
      />
      {current && <InfoMessageRow infoMessage={w('hiddenFees')} />}
    </Page>
  )
}
