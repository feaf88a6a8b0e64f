import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { ErrorState, ListRow, Page, Section, Sheet, Text } from '@/core/components'
import { CheckIcon, DocumentIcon, GiftIcon, HelpIcon, StarIcon, SwapIcon } from '@/core/components/icons/drawings'
import { BenefitRow } from '@/core/components/lists/BenefitRow'
import { Points } from '@/core/components/lists/Points'
import { ROUTE_CASA_ONBOARDING_ACCOUNT_SELECTION } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { openOutside } from '@/core/platform/openOutside'
import { useAppSelector } from '@/core/state/useAppSelector'
import { AccountTypes } from '../../../shared/casaConstants'
import { customerMoreInfoSelector } from '../../customerRecord'
import { isEmployed } from '../../employment/employmentRules'
import { employmentInfoSelector } from '../../employment/state'
import { useStep } from '../../useStep'
import { type BenefitSection, getBenefitList, getProductBenefitData } from '../benefits'
import { getFaqUrl, getTncUrl } from '../links'
import { getProductSelectedFromProductCode } from '../productSelectionHelpers'
import { useProductConfirmation } from '../useProductConfirmation'

const { CURRENT_ACCOUNT, SAVINGS_ACCOUNT } = AccountTypes
const drawings = { offer: <GiftIcon />, highlight: <StarIcon />, benefit: <CheckIcon /> }

export default function AccountSelectionScreen({
  navigation,
  route,
}: ScreenProps<typeof ROUTE_CASA_ONBOARDING_ACCOUNT_SELECTION>) {
  const { t } = useTranslation()
  const { selectedProductCode } = useAppSelector(customerMoreInfoSelector)
  const { businessType } = useAppSelector(employmentInfoSelector)
  const { selectAccountProduct, waiting } = useProductConfirmation(useStep('ProductSelection', 'Benefits'))
  const [showsOther, setShowsOther] = useState(false)

  // A resumed application opens this screen without parameters.
  const { isGold, ...saved } = getProductSelectedFromProductCode(selectedProductCode)
  const choice = { gold: isGold, ...saved, ...route.params }
  const { gold, productType, accountType } = choice
  const data = getProductBenefitData(choice)
  if (!data)
    return (
      <Page title={t('codes.casa.onboarding.productSelection.heading')}>
        <ErrorState onRetry={navigation.goBack} />
      </Page>
    )

  const other = { ...choice, accountType: accountType === CURRENT_ACCOUNT ? SAVINGS_ACCOUNT : CURRENT_ACCOUNT }
  const list = getBenefitList(t, other)
  const links = [getTncUrl(productType, accountType), getFaqUrl(gold, productType, accountType)]
  const takeOther = () => {
    setShowsOther(false)
    navigation.setParams(other)
    selectAccountProduct(other)
  }

  return (
    <Page
      title={t(data.title)}
      progress={0.34}
      heading={t(data.heading)}
      intro={t(data.subHeading)}
      action={{ label: t(data.nextLabel), onPress: () => selectAccountProduct(choice), loading: waiting }}
    >
      {data.allBenefits.map((benefitInfo) => (
        <ProductBenefitSection key={benefitInfo.heading} benefitInfo={benefitInfo} />
      ))}
      <View>
        {data.infoList.map(({ info, details, linkType }) => (
          <ListRow
            key={info}
            icon={linkType ? <HelpIcon /> : <DocumentIcon />}
            title={t(info)}
            text={t(details)}
            onPress={() => openOutside(links[linkType]!)}
          />
        ))}
        {isEmployed(businessType) && (
          <ListRow
            icon={<SwapIcon />}
            title={t(data.otherProduct.productType)}
            text={t(data.otherProduct.knowBenefits)}
            onPress={() => setShowsOther(true)}
          />
        )}
      </View>
      <Sheet
        visible={showsOther}
        onDismiss={() => setShowsOther(false)}
        title={list.heading}
        text={list.subHeading}
        action={{ label: list.submitLabel, onPress: takeOther }}
      >
        <Points lines={list.rows} />
      </Sheet>
    </Page>
  )
}

function ProductBenefitSection({ benefitInfo: { kind, heading, benefits, footer } }: { benefitInfo: BenefitSection }) {
  const { t } = useTranslation()
  return (
    <Section title={t(heading)}>
      {benefits.map(({ text, details }) => (
        <BenefitRow key={text} icon={drawings[kind]} text={t(text)} note={details && t(details)} />
      ))}
      {!!footer && (
        <Text variant="paragraph5" grey>
          {t(footer)}
        </Text>
      )}
    </Section>
  )
}
