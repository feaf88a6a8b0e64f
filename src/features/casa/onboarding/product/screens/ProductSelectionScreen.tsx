import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { AnalyticsTabView, Page } from '@/core/components'
import { Tab } from '@/core/components/tabs/AnalyticsTabView'
import { useAppSelector } from '@/core/state/useAppSelector'
import { EmploymentTypeValues } from '@/features/applicant/employment/employmentTypes'
import { ProductTypes } from '../../../shared/casaConstants'
import { customerMoreInfoSelector } from '../../customerRecord'
import { isSupported } from '../../employment/employmentRules'
import { employmentInfoSelector } from '../../employment/state'
import { useStep } from '../../useStep'
import { AccountTypeList } from '../components/AccountTypeList'
import { getAccountCreatedLabel } from '../links'
import { getAdjustEventTabChanged, getTabIndex, OzaProducts } from '../productSelectionHelpers'
import { useProductConfirmation } from '../useProductConfirmation'
import { OzaProductBenefits, OzaSavingsBenefits } from './CasaEarlyBirdCashbackScreen'

export default function ProductSelectionScreen() {
  const { t } = useTranslation()
  const { isOzaApp, selectedProductCode } = useAppSelector(customerMoreInfoSelector)
  const { isGoldEligible: gold, businessType } = useAppSelector(employmentInfoSelector)
  const step = useStep('ProductSelection', 'ChooseAccount', {
    adjustEventName: 'Zproduct_selection_loaded',
    adjustVelmoraEventName: gold ? 'Step_26_Gold_Choose_Account' : 'Step_9_Choose_Account',
    gaEventName: 'CASA_ProductSelect_Account_PageLoaded',
  })
  const { selectAccountProduct, waiting } = useProductConfirmation(step)
  // Oza Savings has no tab.
  const [tab, setTab] = useState(getTabIndex(selectedProductCode) % 2)
  const page = { title: t('codes.casa.onboarding.productSelection.heading'), progress: 0.32 }

  if (!isOzaApp) {
    const turnTo = (index: number) =>
      step.logAnalyticEvents({ adjustVelmoraEventName: getAdjustEventTabChanged(index === 1, gold) })
    const tier = gold ? 'Gold' : ''
    return (
      <Page {...page} heading={t(`codes.casa.onboarding.productSelection.title${tier}`)}>
        <AnalyticsTabView initialIndex={tab} indexValue={turnTo}>
          <Tab key="islamic" title={t(`codes.casa.onboarding.productSelection.islamic${tier}TabHeading`)}>
            <AccountTypeList productType={ProductTypes.ISLAMIC} gold={gold} />
          </Tab>
          <Tab key="conv" title={t(`codes.casa.onboarding.productSelection.conventional${tier}TabHeading`)}>
            <AccountTypeList productType={ProductTypes.CONVENTIONAL} gold={gold} />
          </Tab>
        </AnalyticsTabView>
      </Page>
    )
  }

  const tabs = [OzaProducts.OZA_SMART, OzaProducts.OZA_SALARIED]
  const accountType = isSupported(businessType) ? OzaProducts.OZA_SAVINGS : tabs[tab]!
  const action = {
    label: t('codes.casa.onboarding.productSelection.open', { product: getAccountCreatedLabel(t, accountType) }),
    onPress: () => selectAccountProduct({ gold: false, productType: ProductTypes.OZA, accountType }),
    loading: waiting,
  }
  return accountType === OzaProducts.OZA_SAVINGS ? (
    <Page {...page} heading={t('codes.casa.onboarding.productSelection.ozaSavings.heading')} action={action}>
      <OzaSavingsBenefits isStudent={businessType === EmploymentTypeValues.STUDENT} />
    </Page>
  ) : (
    <Page {...page} heading={t('codes.casa.onboarding.productSelection.ozaHeading')} action={action}>
      <AnalyticsTabView key="oza" initialIndex={tab} indexValue={setTab}>
        {tabs.map((product) => (
          <Tab key={product} title={t(`codes.casa.onboarding.productSelection.${product}.heading`)}>
            <OzaProductBenefits product={product} />
          </Tab>
        ))}
      </AnalyticsTabView>
    </Page>
  )
}
