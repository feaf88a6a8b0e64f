import { useState } from 'react'
import { View } from 'react-native'
import { Text, useForm } from '@/core/components'
import { GotItInfoSheet } from '@/core/components/sheets/GotItInfoSheet'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { ROUTE_IO_TI_HEALTH_DECLARATION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { selectSessionInfo } from '@/core/session/useSession'
import { useAppSelector } from '@/core/state/useAppSelector'
import { TNCViewer } from '@/core/terms/TNCViewer'
import { InsuranceInfoSheet, Panel } from '../../common/components/pieces'
import { Step } from '../../common/components/Step'
import { useWords } from '../../common/useWords'
import { keysOf, lifeProducts } from '../application'
import { useLifeFrame } from '../useLifeFrame'
import '../texts'

export function HealthDeclarationScreen({ navigation, route }: ScreenProps<typeof ROUTE_IO_TI_HEALTH_DECLARATION>) {
  const w = useWords('healthDeclaration')
  const common = useWords()
  const { fullName = '' } = useAppSelector(selectSessionInfo)
  const { policyData } = route.params
  const { productKey, isCover } = policyData
  const { cover, terms, routes } = lifeProducts[productKey]
  const frame = useLifeFrame(productKey, productKey === 'TI' ? 0.6 : 0.4)
  const form = useForm({ health: false, resident: false, acknowledged: false })
  const [showsDisclaimer, setShowsDisclaimer] = useState(false)
  const heading = w(isCover ? 'termLife.combinedDeclarationHeading' : `${cover}.declarationHeading`)
  return (
    <Step
      frame={frame}
      heading={w('heading')}
      intro={w('subHeading')}
      onNext={() => navigation.navigate(routes.summary, route.params)}
      disabled={!Object.values(form.values).every(Boolean)}
    >
      <Panel>
        <Text variant="subtitle3">{heading}</Text>
        {keysOf(policyData)
          .flatMap((key) => lifeProducts[key].declarations)
          .map((key) => (
            <Text key={key}>{w(key)}</Text>
          ))}
      </Panel>
      <View>
        <ConsentLine {...form.choice('health')} text={w('healthAcceptance')} />
        <ConsentLine {...form.choice('resident')} text={w('uaeResidentAcceptance')} />
        <ConsentLine
          {...form.choice('acknowledged')}
          text={common('payment.acknowledgment')}
          links={{ disclaimer: () => setShowsDisclaimer(true) }}
        />
      </View>
      <InsuranceInfoSheet label={common('tnc')}>
        <TNCViewer tncType={isCover ? 'termLife-critical-illness' : terms} />
      </InsuranceInfoSheet>
      <GotItInfoSheet
        showModel={showsDisclaimer}
        title={heading}
        onDismiss={() => setShowsDisclaimer(false)}
        content={
          <TNCViewer
            tncType="health-declaration-disclaimer"
            placeholderData={{ insurance_title: heading, customer_name: fullName }}
          />
        }
      />
    </Step>
  )
}
