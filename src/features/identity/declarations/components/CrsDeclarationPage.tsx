import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { CheckField, Page, RadioField, Section, Text } from '@/core/components'
import type { PageHeaderProps, PageProps } from '@/core/components/layouts/Page'
import { type About, useKept } from '@/core/navigation/answers'
import { ROUTE_CRS_FORM } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { AddButton } from '@/features/applicant/AddedItem'
import { CountryCodeField } from '@/features/applicant/fields'
import { CountryItem } from '@/features/applicant/tax/TaxResidencies'
import type { CrsDeclaration, CrsEntry } from '../state'
import '../texts'

const MAX_COUNT_FOR_COUNTRIES = 20
const taxResidencyAnswers = [
  { code: 'Y', actionLabel: 'declaration.crs.labels.yes' },
  { code: 'N', actionLabel: 'declaration.crs.labels.no' },
] as const
const acceptDeclarationItems = [
  'declaration.crs.crsCheckBox.certify1',
  'declaration.crs.crsCheckBox.certify2',
  'declaration.crs.crsCheckBox.certify3',
] as const

type Answers = Partial<CrsDeclaration> & Pick<CrsDeclaration, 'countryOfBirth' | 'crsList'>

/** An earlier declaration starts as accepted. After any change the customer has to accept it again. */
function useTaxResidencyForm(
  { taxResidency, countryOfBirth = '', crsList = [] }: Partial<CrsDeclaration>,
  keeps: About,
) {
  const [changed, keep] = useKept<Answers>(keeps, 'answers')
  const answers = changed ?? { taxResidency, countryOfBirth, crsList }
  const [checkedDeclaration, setDeclarationCheckbox] = useState(!changed && Boolean(taxResidency))
  const change = (part: (before: Answers) => Partial<Answers>) => {
    keep({ ...answers, ...part(answers) })
    setDeclarationCheckbox(false)
  }
  return {
    ...answers,
    /** The list is unchanged since the last declaration. */
    prevDataSubTitle: crsList.length > 0 && answers.crsList === crsList,
    checkedDeclaration,
    setDeclarationCheckbox,
    buttonEnabled:
      checkedDeclaration &&
      Boolean(answers.countryOfBirth) &&
      (answers.taxResidency === 'N' || answers.crsList.length > 0),
    selectTaxResidency: (answer: 'Y' | 'N') =>
      change((before) => ({ taxResidency: answer, crsList: answer === 'N' ? [] : before.crsList })),
    setCOB: (code: string) => change(() => ({ countryOfBirth: code })),
    // Replaces the entry of the same country, so that saving a form twice adds only one.
    addToList: (entry: CrsEntry) =>
      change((before) => ({ crsList: [entry, ...before.crsList.filter(({ country }) => country !== entry.country)] })),
    removeFromList: (entry: CrsEntry) =>
      change((before) => ({ crsList: before.crsList.filter((other) => other !== entry) })),
  }
}

function CrsTaxDetailsSection({
  crsList,
  prevDataSubTitle,
  addToList,
  removeFromList,
}: ReturnType<typeof useTaxResidencyForm>) {
  const { t } = useTranslation()
  const navigation = useNavigation()
  return (
    <Section title={t('declaration.crs.taxDetailsTitle')} gap="sm">
      {!crsList.length && <Text grey>{t('declaration.crs.emptyCRSListMessageLine1')}</Text>}
      {prevDataSubTitle && <Text grey>{t('declaration.crs.prevDataSubTitle')}</Text>}
      {crsList.map((entry) => (
        <CountryItem
          key={entry.country}
          testID="CRS_CountryItem"
          code={entry.country}
          text={entry.tin || t(`declaration.crs.noTinReasons.${entry.reason}`, { defaultValue: '' })}
          onDelete={() => removeFromList(entry)}
        />
      ))}
      {crsList.length < MAX_COUNT_FOR_COUNTRIES && (
        <AddButton
          testID="crsAddTitle"
          label={t('declaration.crs.crsFormTitle')}
          onPress={() => navigation.navigate(ROUTE_CRS_FORM, { crsList, addToList })}
        />
      )}
    </Section>
  )
}

type Props = PageHeaderProps &
  Pick<PageProps, 'secondary'> & {
    saved?: Partial<CrsDeclaration>
    /** For a step of a journey: whom the answers are about. */
    keeps?: About
    /** The bank has no place of birth, although `saved` may contain an earlier answer. */
    showPlaceOfBirthInput?: boolean
    label: string
    loading?: boolean
    onSubmit: (declaration: CrsDeclaration) => void
  }

/** The declaration of tax residency under the Common Reporting Standard. */
export function CrsDeclarationPage({
  saved = {},
  keeps,
  showPlaceOfBirthInput = !saved.countryOfBirth,
  label,
  loading,
  onSubmit,
  ...header
}: Props) {
  const { t } = useTranslation()
  const form = useTaxResidencyForm(saved, keeps)
  const { taxResidency, countryOfBirth, crsList } = form
  const submit = () => taxResidency && onSubmit({ taxResidency, countryOfBirth, crsList })
  return (
    <Page
      {...header}
      title={t('declaration.crs.pageTitle')}
      heading={t('declaration.crs.question')}
      action={{ label, onPress: submit, disabled: !form.buttonEnabled, loading }}
    >
      <RadioField
        inRow
        testID="taxResidencyOption"
        options={taxResidencyAnswers.map(({ code, actionLabel }) => ({ value: code, label: t(actionLabel) }))}
        value={taxResidency}
        onChange={form.selectTaxResidency}
      />
      {taxResidency === 'Y' && <CrsTaxDetailsSection {...form} />}
      {taxResidency && showPlaceOfBirthInput && (
        <CountryCodeField
          testID="countryOfBirthInput"
          label={t('declaration.crs.labels.placeOfBirth')}
          value={countryOfBirth}
          onChange={form.setCOB}
        />
      )}
      {taxResidency && (
        <Section title={t('declaration.crs.crsCheckBox.title')} gap="sm">
          {acceptDeclarationItems.map((line) => (
            <Text key={line} variant="paragraph5" grey>
              {t(line)}
            </Text>
          ))}
          <CheckField
            label={t('declaration.crs.crsCheckBox.accept')}
            value={form.checkedDeclaration}
            onChange={form.setDeclarationCheckbox}
          />
        </Section>
      )}
    </Page>
  )
}
