import type { ReactNode } from 'react'
import { View } from 'react-native'
import { LineSeparator, Page, useForm } from '@/core/components'
import { BoltIcon, ShieldIcon, SparklesIcon, WalletIcon } from '@/core/components/icons/drawings'
import { ConsentLine } from '@/core/journey/ConsentLine'
import { ROUTE_INSURANCE_MOTOR_KFS } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { useWords, type Words } from '../useWords'
import { type Point, Points } from './pieces'
import '../texts'

type Props = {
  title: string
  heading: string
  description: string
  highLightedFeatures: Point[]
  /** The path of the key facts statement on the content server. */
  kfsUrl: string
  onClickCta: () => void
  children?: ReactNode
}

/** The first page of a product: what it offers, and the two consents without which nobody applies. */
export function InsuranceBenefitsLayout({
  title,
  heading,
  description,
  highLightedFeatures,
  kfsUrl,
  onClickCta,
  children,
}: Props) {
  const w = useWords()
  const navigation = useNavigation()
  const form = useForm({ kfs: false, dataPolicy: false })
  return (
    <Page
      title={title}
      heading={heading}
      intro={description}
      action={{ label: w('applyNow'), onPress: onClickCta, disabled: !form.values.kfs || !form.values.dataPolicy }}
    >
      <Points points={highLightedFeatures} />
      {children}
      <LineSeparator />
      <View>
        <ConsentLine
          {...form.choice('kfs')}
          text={w('landingPage.motorInsurance.kfs_checkbox')}
          links={{ kfs: () => navigation.navigate(ROUTE_INSURANCE_MOTOR_KFS, { uri: kfsUrl }) }}
        />
        <ConsentLine {...form.choice('dataPolicy')} text={w('landingPage.motorInsurance.personal_details_checkbox')} />
      </View>
    </Page>
  )
}

/** The four benefits that a product's first page names. */
export const buildGeneralBenefits = (w: Words, stem: string): Point[] =>
  Object.entries({
    firstBenefit: <ShieldIcon />,
    secondBenefit: <SparklesIcon />,
    thirdBenefit: <WalletIcon />,
    fourthBenefit: <BoltIcon />,
  }).map(([name, icon]) => ({ icon, title: w(`landingPage.${stem}.generalBenefits.${name}`) }))
