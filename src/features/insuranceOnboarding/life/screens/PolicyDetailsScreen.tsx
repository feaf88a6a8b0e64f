import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import { CheckField, Loaded, useForm } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { useKept } from '@/core/navigation/answers'
import { ROUTE_INSURANCE_ONBOARDING_TI_POLICY } from '@/core/navigation/routeNames'
import { type ScreenProps, useNavigation } from '@/core/navigation/screenProps'
import { useEntitlement } from '@/core/session/useEntitlement'
import { CoverAmountSlider, isWithin } from '../../shared/components/CoverAmountSlider'
import { type Frame, LoadedStep, Step } from '../../shared/components/Step'
import type { LifeKey } from '../../shared/state'
import { keysOf, lifeProducts } from '../application'
import { type Frequency, MONTHLY, PremiumFrequencySelector } from '../components/PremiumFrequencySelector'
import { useCanAfford, usePolicyTermData, usePremiumValues } from '../premiums'
import { useLifeFrame } from '../useLifeFrame'

export default function PolicyDetailsScreen({ route }: ScreenProps<typeof ROUTE_INSURANCE_ONBOARDING_TI_POLICY>) {
  const { productKey } = route.params
  const frame = useLifeFrame(productKey, 0.2)
  const { state, ...terms } = usePolicyTermData(productKey)
  return (
    <LoadedStep frame={frame} state={state}>
      {() => <CoverAndTerm frame={frame} productKey={productKey} terms={terms} />}
    </LoadedStep>
  )
}

type Terms = Omit<ReturnType<typeof usePolicyTermData>, 'state'>

function CoverAndTerm({ frame, productKey, terms }: { frame: Frame; productKey: LifeKey; terms: Terms }) {
  const w = useTexts('codes.insuranceOnboarding.policyDetails')
  const navigation = useNavigation()
  const { addEventParam } = useJourneyAnalytics()
  const { name, other, routes } = lifeProducts[productKey]
  const { defaultPolicyTerm, alone, together } = terms
  const hasCommonTerm = together.minVal <= together.maxVal
  const canAddOther = !useEntitlement().isActionRestricted(lifeProducts[other].needs) && hasCommonTerm
  const form = useForm(
    {
      productKey,
      termLife: 500_000,
      criticalIllness: 200_000,
      isCover: false,
      term: defaultPolicyTerm,
    },
    {},
    { keeps: productKey },
  )
  const covers = form.values
  const limits = covers.isCover ? together : alone
  const [frequency, setFrequency] = useKept<Frequency>(productKey, 'frequency', MONTHLY)
  const isMonthly = frequency === MONTHLY

  const isSound =
    isWithin(covers.term, limits) &&
    keysOf(covers).every((key) => isWithin(covers[lifeProducts[key].cover], lifeProducts[key].range))
  const { pricing, premiums } = usePremiumValues(covers, isSound)
  const { state: sources, canAfford } = useCanAfford()
  const premium = isMonthly ? premiums?.monthlyPremium : premiums?.yearlyPremium

  const next = () => {
    if (premium === undefined) return
    addEventParam('Premium', premium)
    addEventParam('Frequency', isMonthly ? 'Monthly' : 'Yearly')
    navigation.navigate(routes.beneficiary, { policyData: { ...covers, product: name, isMonthly, premium } })
  }
  const addOther = (isCover: boolean) => {
    form.set('isCover', isCover)
    if (isCover) form.set('term', Math.min(together.maxVal, Math.max(together.minVal, covers.term)))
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

  return (
    <Step frame={frame} heading={w('heading')} onNext={next} disabled={premium === undefined || !canAfford(premium)}>
      {slider(productKey)}
      <CoverAmountSlider
        label={w('term')}
        {...limits}
        stepValue={1}
        format={String}
        value={covers.term}
        setValue={(term) => form.set('term', term)}
      />
      {canAddOther && <CheckField label={w(`${other}.add`)} {...form.choice('isCover')} onChange={addOther} />}
      {covers.isCover && slider(other)}
      {isSound && (
        <Loaded state={pricing} failed={{ title: w('noPremium'), text: w('noPremiumText') }}>
          {() =>
            premiums && (
              <PremiumFrequencySelector
                monthlyPrice={premiums.monthlyPremium}
                yearlyPrice={premiums.yearlyPremium}
                canAfford={canAfford}
                sources={sources}
                value={frequency}
                handlePaymentMod={setFrequency}
              />
            )
          }
        </Loaded>
      )}
    </Step>
  )
}
