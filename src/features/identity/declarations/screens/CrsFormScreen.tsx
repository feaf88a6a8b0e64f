import { useTranslation } from 'react-i18next'
import { Page } from '@/core/components'
import type { ROUTE_CRS_FORM } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { TaxResidencyForm } from '@/features/applicant/tax/TaxResidencyForm'
import type { TaxResidency } from '@/features/applicant/tax/tax'

const TIN_NOT_AVAILABLE_REASONS = ['REAS_A', 'REAS_B', 'REAS_C'] as const

export default function CrsFormScreen({ navigation, route }: ScreenProps<typeof ROUTE_CRS_FORM>) {
  const { crsList, addToList } = route.params
  const { t } = useTranslation()
  const tinReasons = TIN_NOT_AVAILABLE_REASONS.map((value) => ({
    value,
    title: t(`declaration.crs.noTinReasons.${value}`),
    text: t(`declaration.crs.noTinReasons.${value}_text`),
  }))
  const add = ({ code, taxNumber, noTaxReason, details }: TaxResidency) => {
    addToList({
      country: code,
      tin: taxNumber,
      ...(noTaxReason && { reason: noTaxReason }),
      ...(details && { details }),
    })
    navigation.goBack()
  }
  return (
    <Page title={t('declaration.crs.crsFormTitle')} heading={t('declaration.crs.labels.declareTax')}>
      <TaxResidencyForm
        without={['AE']}
        taken={crsList.map(({ country }) => country)}
        reasons={tinReasons}
        explained="REAS_B"
        onSave={add}
      />
    </Page>
  )
}
