import { type ReactNode, useState } from 'react'
import { View } from 'react-native'
import { LineSeparator, Page } from '@/core/components'
import { AppHeader } from '@/core/components/headers/AppHeader'
import { BoltIcon, ShieldIcon, SparklesIcon, WalletIcon } from '@/core/components/icons/drawings'
import { translate } from '@/core/i18n/texts'
import { useTexts } from '@/core/i18n/useTexts'
import { ConsentLine } from '@/core/journey/ConsentLine'
import {
  ROUTE_INSURANCE_MOTOR_KFS,
  ROUTE_INSURANCE_ONBOARDING_CI_KFS,
  ROUTE_INSURANCE_ONBOARDING_TI_KFS,
  ROUTE_INSURANCE_PET_PDF,
} from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { entriesOf } from '@/core/utils/records'
import { leaveToInsuranceHome } from './Step'
import { type Point, Points } from './pieces'

type Props = {
  title: string
  heading: string
  description: string
  highLightedFeatures: Point[]
  /** The path of the key facts statement on the content server. */
  kfsUrl: string
  kfsRoute?:
    | typeof ROUTE_INSURANCE_MOTOR_KFS
    | typeof ROUTE_INSURANCE_PET_PDF
    | typeof ROUTE_INSURANCE_ONBOARDING_TI_KFS
    | typeof ROUTE_INSURANCE_ONBOARDING_CI_KFS
  onClickCta: () => void
  children?: ReactNode
}

/** The first page of a product: its benefits, and the two consents that are required to apply. */
export function InsuranceBenefitsLayout({
  title,
  heading,
  description,
  highLightedFeatures,
  kfsUrl,
  kfsRoute,
  onClickCta,
  children,
}: Props) {
  const w = useTexts('codes.insuranceOnboarding')
  const [tnc, setTnc] = useState({ kfs: false, dataPolicy: false })
  return (
    <Page
      header={<AppHeader headerText={title} handleRight={leaveToInsuranceHome} />}
      heading={heading}
      intro={description}
      action={{ label: w('applyNow'), onPress: onClickCta, disabled: !tnc.kfs || !tnc.dataPolicy }}
    >
      <Points points={highLightedFeatures} />
      {children}
      <LineSeparator />
      <KeyFactsAgreement tnc={tnc} setTnc={setTnc} kfsUrl={kfsUrl} kfsRoute={kfsRoute} />
    </Page>
  )
}

type Ticks = { kfs: boolean; dataPolicy: boolean }
type AgreementProps = Pick<Props, 'kfsUrl' | 'kfsRoute'> & { tnc: Ticks; setTnc: (tnc: Ticks) => void }

function KeyFactsAgreement({ tnc, setTnc, kfsUrl, kfsRoute = ROUTE_INSURANCE_MOTOR_KFS }: AgreementProps) {
  const w = useTexts('codes.insuranceOnboarding.landingPage.motorInsurance')
  const navigation = useNavigation()
  return (
    <View>
      <ConsentLine
        value={tnc.kfs}
        onChange={(kfs) => setTnc({ ...tnc, kfs })}
        text={w('kfs_checkbox')}
        links={{ kfs: () => navigation.navigate(kfsRoute, { uri: kfsUrl }) }}
      />
      <ConsentLine
        value={tnc.dataPolicy}
        onChange={(dataPolicy) => setTnc({ ...tnc, dataPolicy })}
        text={w('personal_details_checkbox')}
      />
    </View>
  )
}

/** The four benefits on a product's first page. */
export const buildGeneralBenefits = (texts: `codes.insuranceOnboarding.landingPage.${string}`): Point[] =>
  entriesOf({
    firstBenefit: <ShieldIcon />,
    secondBenefit: <SparklesIcon />,
    thirdBenefit: <WalletIcon />,
    fourthBenefit: <BoltIcon />,
  }).map(([name, icon]) => ({ icon, title: translate(`${texts}.generalBenefits.${name}`) }))
