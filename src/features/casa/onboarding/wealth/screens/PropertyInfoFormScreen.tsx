import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { PropertyForm } from '@/features/applicant/wealth/forms'
import { getItemName, type Property, WealthInfoType } from '@/features/applicant/wealth/wealth'
import { useStep } from '../../useStep'
import { onOpeningPages } from '../onPages'
import { useSowItems } from '../useSowItems'

export default function PropertyInfoFormScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const { itemsOf, add } = useSowItems()
  const { logAnalyticEvents } = useStep('WealthDetails', 'RealEstateBreakup')
  const save = (property: Property) => {
    logAnalyticEvents({ gaEventName: 'CASA_Wealth_RealEstateBreakup_Save' })
    add(WealthInfoType.REAL_ESTATE, {
      name: getItemName(
        itemsOf(WealthInfoType.REAL_ESTATE),
        t('codes.casa.onboarding.realEstatePropertyBreakup.property'),
      ),
      ...property,
    })
    navigation.goBack()
  }
  return (
    <Page
      title={t('codes.casa.onboarding.sourceOfWealth.realEstate.heading')}
      intro={t('codes.casa.onboarding.realEstatePropertyBreakup.heading')}
    >
      <PropertyForm pickers={onOpeningPages} onSave={save} />
    </Page>
  )
}
