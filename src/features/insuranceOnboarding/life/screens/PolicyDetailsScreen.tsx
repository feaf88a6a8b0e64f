import { useState } from 'react'
import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { CheckField, InfoMessageRow, Loaded, RadioField, Text, useForm } from '@/core/components'
import { ROUTE_INSURANCE_ONBOARDING_TI_POLICY } from '@/core/navigation/routeNames'
import { type ScreenProps, useNavigation } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { CoverAmountSlider, isWithin } from '../../common/components/CoverAmountSlider'
import { buildGeneralBenefits, InsuranceBenefitsLayout } from '../../common/components/InsuranceBenefitsLayout'
import { canPay, usePaymentSource } from '../../common/components/PaymentStep'
import { type Frame, LoadedStep, Step } from '../../common/components/Step'
import { inDirhams } from '../../common/formats'
import { eligibility, type LifeKey, type LifeProduct } from '../../common/state'
import { useInBackground } from '../../common/useInBackground'
import { useWords } from '../../common/useWords'
import { buildTermProducts, getPremiumValues, keysOf, lifeProducts } from '../application'
import { lifeInitialLead, termLifePremium } from '../state'
import { useLifeFrame } from '../useLifeFrame'
import '../texts'

function LifeLanding({ productKey }: { productKey: LifeKey }) {
  const w = useWords()
  const navigation = useNavigation()
  const tellTeam = useInBackground(lifeInitialLead)
  const { title, landing, routes } = lifeProducts[productKey]
  const apply = () => {
    tellTeam({ key: productKey })
    navigation.navigate(routes.policy, { productKey })
  }
  return (
    <InsuranceBenefitsLayout
      title={w(title)}
      heading={w(`landingPage.${landing}.heading`)}
      description={w(`landingPage.${landing}.description`)}
      highLightedFeatures={buildGeneralBenefits(w, landing)}
      kfsUrl={`insurance/mobile/${landing}/KFS.pdf`}
      onClickCta={apply}
    />
  )
}

export const TermLifeLandingScreen = () => <LifeLanding productKey="TI" />
export const CriticalIllnessLandingScreen = () => <LifeLanding productKey="CI" />

export function PolicyDetailsScreen({ route }: ScreenProps<typeof ROUTE_INSURANCE_ONBOARDING_TI_POLICY>) {
  const { productKey } = route.params
  const frame = useLifeFrame(productKey, 0.2)
  return (
    <LoadedStep frame={frame} state={useRead(eligibility)}>
      {({ products }) => (
        <CoverAndTerm frame={frame} productKey={productKey} limits={products?.find(({ key }) => key === productKey)} />
      )}
    </LoadedStep>
  )
}

function CoverAndTerm({ frame, productKey, limits }: { frame: Frame; productKey: LifeKey; limits?: LifeProduct }) {
  const w = useWords('policyDetails')
  const navigation = useNavigation()
  const { addEventParam } = useJourneyAnalytics()
  const { name, other, routes } = lifeProducts[productKey]
  const { defaultPolicyTerm = 10, minPolicyTerm: minVal = 1, maxPolicyTerm: maxVal = 24 } = limits ?? {}
  const form = useForm({
    productKey,
    termLife: 500_000,
    criticalIllness: 200_000,
    isCover: false,
    term: defaultPolicyTerm,
  })
  const covers = form.values
  const [wantsMonthly, setWantsMonthly] = useState(true)

  const isSound =
    isWithin(covers.term, { minVal, maxVal }) &&
    keysOf(covers).every((key) => isWithin(covers[lifeProducts[key].cover], lifeProducts[key].range))
  const products = buildTermProducts(covers).map((product) => ({ ...product, defaultPolicyTerm: 10, minPolicyTerm: 1 }))
  const pricing = useRead(termLifePremium, { products }, { skip: !isSound })
  const { state: options, sources } = usePaymentSource()
  const premiums = getPremiumValues(pricing.response?.products)
  const premium = wantsMonthly ? premiums?.monthlyPremium : premiums?.yearlyPremium
  const isAffordable = (price?: number) =>
    price !== undefined && Boolean(sources?.some((source) => canPay(source, price)))

  const next = () => {
    if (premium === undefined) return
    addEventParam('Premium', premium)
    addEventParam('Frequency', wantsMonthly ? 'Monthly' : 'Yearly')
    const policyData = { ...covers, product: name, isMonthly: wantsMonthly, premium }
    // Only a life cover is paid to somebody else.
    navigation.navigate(keysOf(covers).includes('TI') ? routes.beneficiary : routes.declaration, { policyData })
  }
  const slider = (key: LifeKey) => {
    const { cover, range } = lifeProducts[key]
    return (
      <CoverAmountSlider
        label={w(`${key}.cover`)}
        info={w(`${key}.info`)}
        {...range}
        value={covers[cover]}
        setValue={(value) => form.set(cover, value)}
      />
    )
  }
  const notice = options.error
    ? 'no_cards_accounts'
    : isAffordable(premiums?.monthlyPremium)
      ? 'insufficient_yearly'
      : 'insufficient_balance'

  return (
    <Step
      frame={frame}
      heading={w('heading')}
      onNext={next}
      disabled={!isAffordable(premium)}
      footer={
        <Text variant="subtitle2" align="center">
          {isSound && premium !== undefined
            ? w(wantsMonthly ? 'monthly' : 'yearly', { amount: inDirhams(premium) })
            : '–'}
        </Text>
      }
    >
      {slider(productKey)}
      <CoverAmountSlider
        label={w('term')}
        minVal={minVal}
        maxVal={maxVal}
        stepValue={1}
        format={String}
        value={covers.term}
        setValue={(term) => form.set('term', term)}
      />
      <CheckField label={w(`${other}.add`)} {...form.choice('isCover')} />
      {covers.isCover && slider(other)}
      {isSound && (
        <Loaded state={pricing}>
          {() => (
            <RadioField
              label={w('frequency')}
              value={wantsMonthly}
              onChange={setWantsMonthly}
              options={[
                {
                  value: true,
                  label: w('monthly', { amount: inDirhams(premiums?.monthlyPremium) }),
                  disabled: !isAffordable(premiums?.monthlyPremium),
                },
                {
                  value: false,
                  label: w('yearly', { amount: inDirhams(premiums?.yearlyPremium) }),
                  disabled: !isAffordable(premiums?.yearlyPremium),
                },
              ]}
            />
          )}
        </Loaded>
      )}
      {premiums && !options.loading && !isAffordable(premiums.yearlyPremium) && (
        <InfoMessageRow infoMessage={w(notice)} />
      )}
    </Step>
  )
}
