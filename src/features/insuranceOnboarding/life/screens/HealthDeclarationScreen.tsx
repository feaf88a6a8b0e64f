import { useState } from 'react'
import { View } from 'react-native'
import { OutlinedCard, Text } from '@/core/components'
import { GotItInfoSheet } from '@/core/components/sheets/GotItInfoSheet'
import { useTexts } from '@/core/i18n/useTexts'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { ROUTE_IO_TI_HEALTH_DECLARATION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { selectSessionInfo } from '@/core/session/useSession'
import { useAppSelector } from '@/core/state/useAppSelector'
import { TNCViewer } from '@/core/terms/TNCViewer'
import { Step } from '../../shared/components/Step'
import { InsuranceInfoSheet } from '../../shared/components/pieces'
import { TERM_LIFE_INSURANCE_KEY } from '../../shared/constants'
import type { LifeKey } from '../../shared/state'
import { keysOf, lifeProducts } from '../application'
import { useLifeFrame } from '../useLifeFrame'

export default function HealthDeclarationScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_IO_TI_HEALTH_DECLARATION>) {
  const w = useTexts('codes.insuranceOnboarding.healthDeclaration')
  const { policyData } = route.params
  const { productKey, isCover } = policyData
  const { cover, routes } = lifeProducts[productKey]
  const frame = useLifeFrame(productKey, productKey === TERM_LIFE_INSURANCE_KEY ? 0.6 : 0.4)
  const [checks, setChecks] = useState({
    healthDecChecked: false,
    uaeResidentChecked: false,
    acknowledgmentChecked: false,
  })
  const heading = w(isCover ? 'termLife.combinedDeclarationHeading' : `${cover}.declarationHeading`)
  const declarations = keysOf(policyData).flatMap((key) => lifeProducts[key].declarations.map((name) => w(name)))
  return (
    <Step
      frame={frame}
      heading={w('heading')}
      intro={w('subHeading')}
      onNext={() => navigation.navigate(routes.summary, route.params)}
      disabled={!Object.values(checks).every(Boolean)}
    >
      <DeclarationList declarationHeading={heading} declarations={declarations} />
      <HealthDeclarationChecks insuranceType={heading} checks={checks} setChecks={setChecks} />
      <InsuranceTermsLink type={productKey} isCombined={isCover} />
    </Step>
  )
}

const DeclarationList = ({
  declarationHeading,
  declarations,
}: {
  declarationHeading: string
  declarations: string[]
}) => (
  <OutlinedCard>
    <Text variant="subtitle3">{declarationHeading}</Text>
    {declarations.map((declaration) => (
      <Text key={declaration}>{declaration}</Text>
    ))}
  </OutlinedCard>
)

type Checks = Record<'healthDecChecked' | 'uaeResidentChecked' | 'acknowledgmentChecked', boolean>
type ChecksProps = { insuranceType: string; checks: Checks; setChecks: (checks: Checks) => void }

function HealthDeclarationChecks({ insuranceType, checks, setChecks }: ChecksProps) {
  const w = useTexts('codes.insuranceOnboarding')
  const { fullName = '' } = useAppSelector(selectSessionInfo)
  const [showsDisclaimer, setShowsDisclaimer] = useState(false)
  const tick = (name: keyof Checks) => ({
    value: checks[name],
    onChange: (value: boolean) => setChecks({ ...checks, [name]: value }),
  })
  return (
    <View>
      <ConsentLine {...tick('healthDecChecked')} text={w('healthDeclaration.healthAcceptance')} />
      <ConsentLine {...tick('uaeResidentChecked')} text={w('healthDeclaration.uaeResidentAcceptance')} />
      <ConsentLine
        {...tick('acknowledgmentChecked')}
        text={w('payment.acknowledgment')}
        links={{ disclaimer: () => setShowsDisclaimer(true) }}
      />
      <GotItInfoSheet
        showModel={showsDisclaimer}
        title={insuranceType}
        onDismiss={() => setShowsDisclaimer(false)}
        content={
          <TNCViewer
            tncType="health-declaration-disclaimer"
            placeholderData={{ insurance_title: insuranceType, customer_name: fullName }}
          />
        }
      />
    </View>
  )
}

function InsuranceTermsLink({ type, isCombined }: { type: LifeKey; isCombined: boolean }) {
  const w = useTexts('codes.insuranceOnboarding')
  return (
    <InsuranceInfoSheet label={w('tnc')}>
      <TNCViewer tncType={isCombined ? 'termLife-critical-illness' : lifeProducts[type].terms} />
    </InsuranceInfoSheet>
  )
}
