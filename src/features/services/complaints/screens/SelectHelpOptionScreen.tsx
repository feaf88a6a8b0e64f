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
import { contactCategories, subjectOf } from '../state'
import '../texts'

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
          categories.map(({ caseTypeCode, subCaseTypeCodes = [] }) => (
            <Section key={caseTypeCode} title={caseName(caseTypeCode)} gap="none">
              {subCaseTypeCodes.map((code) => (
                <ListRow key={code} title={caseName(code)} onPress={() => open(caseTypeCode, code)} />
              ))}
            </Section>
          ))
        }
      </Loaded>
    </Page>
  )
}
