import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Section, TitledText } from '@/core/components'
import { CheckMark } from '@/core/components/forms/CheckMark'
import { OptionRow } from '@/core/components/forms/OptionRow'
import { spacing } from '@/core/components/spacing/Spacer'
import { ResidencySheet, TaxResidencies } from '@/features/applicant/tax/TaxResidencies'
import type { TaxDeclaration } from '../rules'

/** The bank's questions about ties to the US, with their text keys. */
const usQuestions = [
  ['dualNationality', 0],
  ['usResident', 1],
  ['usTelephoneNumber', 2],
] as const
const OTHER_RESIDENCY = 3

type CardProps = { checked: boolean; title: string; desc: string; onSelect: () => void }

const CheckBoxCard = ({ checked, title, desc, onSelect }: CardProps) => (
  <OptionRow role="checkbox" chosen={checked} right={<CheckMark checked={checked} />} onPress={onSelect}>
    <View style={styles.words}>
      <TitledText title={title} text={desc} />
    </View>
  </OptionRow>
)

type Props = { value: TaxDeclaration; onChange: (declared: TaxDeclaration) => void }

/** A child's ties to the US and other tax residencies. The bank requires the tax number of each residency. */
export function ChildTaxDeclarationList({ value, onChange }: Props) {
  const { fatca, countriesWithTaxNumber: countries } = value
  const { t } = useTranslation()
  const [isOpen, setIsOpen] = useState(false)
  const [first, ...others] = countries
  const wordsOf = (index: 0 | 1 | 2 | 3) => ({
    title: t(`codes.oza.pim.etbChildOnboarding.tax.menu.${index}.title`),
    desc: t(`codes.oza.pim.etbChildOnboarding.tax.menu.${index}.desc`),
  })
  const setCountries = (countriesWithTaxNumber: typeof countries) => {
    setIsOpen(false)
    onChange({ fatca, countriesWithTaxNumber })
  }
  return (
    <Section gap="sm">
      {usQuestions.map(([question, words]) => (
        <CheckBoxCard
          key={question}
          {...wordsOf(words)}
          checked={Boolean(fatca[question])}
          onSelect={() => onChange({ ...value, fatca: { ...fatca, [question]: !fatca[question] } })}
        />
      ))}
      <CheckBoxCard {...wordsOf(OTHER_RESIDENCY)} checked={countries.length > 0} onSelect={() => setIsOpen(true)} />
      {countries.length > 0 && <TaxResidencies reasons={[]} value={countries} onChange={setCountries} />}
      {isOpen && (
        <ResidencySheet
          reasons={[]}
          initial={first}
          taken={others.map(({ code }) => code)}
          onSave={(residency) => setCountries([residency, ...others])}
          onDismiss={() => setIsOpen(false)}
        />
      )}
    </Section>
  )
}

const styles = StyleSheet.create({ words: { paddingVertical: spacing.sm, gap: spacing.xxs } })
