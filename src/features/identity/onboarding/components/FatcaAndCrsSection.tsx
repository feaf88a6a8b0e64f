import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { RadioField, Section } from '@/core/components'
import type { FieldBoxProps } from '@/core/components/forms/FieldBox'
import { RemittanceCountries, TaxResidencies } from '@/features/applicant/tax/TaxResidencies'
import { UsPersonQuestionsSheet } from '@/features/applicant/tax/UsPersonQuestions'
import { fatcaOf, tickedIn } from '@/features/applicant/tax/tax'
import { type FatcaAndCrs, usQuestions } from '../taxDetailsHelpers'
import '@/features/applicant/texts'

type Props = FieldBoxProps & { value: FatcaAndCrs; onChange: (answers: FatcaAndCrs) => void }

/** The tax questions for a new customer. Only the one about the US is required. */
export function FatcaAndCrsSection({ value, onChange, ...box }: Props) {
  const { t } = useTranslation()
  const [isSheetOpen, setIsSheetOpen] = useState(false)
  const change = (part: Partial<FatcaAndCrs>) => onChange({ ...value, ...part })
  const ties = value.us?.map((question) => t(`applicant.tax.us.${question}`)).join('\n')
  return (
    <>
      <RadioField
        {...box}
        label={t('codes.oza.efrOnboarding.taxDetails.usQuestion')}
        options={[
          { value: false, label: t('codes.oza.efrOnboarding.taxDetails.noTies') },
          { value: true, label: t('common.yes'), text: ties },
        ]}
        value={value.us && value.us.length > 0}
        onChange={(hasTies) => (hasTies ? setIsSheetOpen(true) : change({ us: [] }))}
        tip={t('codes.oza.efrOnboarding.taxDetails.usTip')}
      />
      {isSheetOpen && (
        <UsPersonQuestionsSheet
          questions={usQuestions}
          fatcaValues={fatcaOf(value.us)}
          onDismiss={() => setIsSheetOpen(false)}
          onSave={(answers) => change({ us: tickedIn(answers) })}
        />
      )}
      <Section title={t('codes.oza.efrOnboarding.taxDetails.otherResidencies')}>
        <TaxResidencies
          value={value.countriesWithTaxNumber}
          onChange={(list) => change({ countriesWithTaxNumber: list })}
        />
      </Section>
      <Section title={t('codes.oza.efrOnboarding.taxDetails.inwardRemittance')}>
        <RemittanceCountries value={value.inwardRemittance} onChange={(codes) => change({ inwardRemittance: codes })} />
      </Section>
    </>
  )
}
