import { useTranslation } from 'react-i18next'
import { ListRow, Loaded, Page, Section } from '@/core/components'
import {
  ROUTE_COMPLAINT_ACCOUNT_CARD,
  ROUTE_COMPLAINT_ATM_SELECTOR,
  ROUTE_COMPLANT_DETAILS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useRead } from '@/core/state/useRead'
import { caseName } from '../../help/caseName'
import { contactCategories, subCasesOf, subjectOf } from '../state'

export default function SelectHelpOptionScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const open = (caseType: string, caseSubType: string) => {
    const requestData = { caseType, caseSubType, compliantContext: null, description: '' }
    const subject = subjectOf(requestData)
    if (subject === 'atm') navigation.navigate(ROUTE_COMPLAINT_ATM_SELECTOR, { requestData })
    else navigation.navigate(subject ? ROUTE_COMPLAINT_ACCOUNT_CARD : ROUTE_COMPLANT_DETAILS, { requestData })
  }
  return (
    <Page title={t('global.contactForm.options.RaisCompaint')} heading={t('global.contactForm.complaint.choose')}>
      <Loaded state={useRead(contactCategories)}>
        {(categories) =>
          categories.map((type) => (
            <Section key={type.caseTypeCode} title={caseName(type.caseTypeCode, type.description)} gap="none">
              {subCasesOf(type).map(({ caseTypeCode, subCaseTypeCode, description }) => (
                <ListRow
                  key={subCaseTypeCode}
                  title={
                    subCaseTypeCode ? caseName(subCaseTypeCode, description) : t('global.contactForm.complaint.other')
                  }
                  onPress={() => open(caseTypeCode, subCaseTypeCode)}
                />
              ))}
            </Section>
          ))
        }
      </Loaded>
    </Page>
  )
}
