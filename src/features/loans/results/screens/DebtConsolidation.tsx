import { ListRow, Page, Section, Text } from '@/core/components'
import { BankIcon, BriefcaseIcon, DocumentIcon, IdCardIcon } from '@/core/components/icons/drawings'
import { useLoanExit } from '../../shared/journey'
import { type LoanKeyIn, useLoanTranslation } from '../../shared/useLoanTranslation'

export default function DebtConsolidation() {
  const lt = useLoanTranslation()
  const exit = useLoanExit()
  const of = (key: LoanKeyIn<'debtConsolidation'>) => lt(`debtConsolidation.${key}`)
  return (
    <Page
      header={null}
      heading={of('title')}
      intro={of('description1')}
      action={{ label: lt('actions.close'), onPress: exit }}
    >
      <Text>{of('description2')}</Text>
      <Section title={of('listDescription')} gap="none">
        {[BriefcaseIcon, BankIcon, DocumentIcon, IdCardIcon].map((Drawing, at) => (
          <ListRow key={at} icon={<Drawing />} title={lt(`debtConsolidation.list.item${at + 1}`)} />
        ))}
      </Section>
      <Text>{of('footer')}</Text>
      <Text grey>{`${of('salutation')}\n${of('velmoraPlTeam')}`}</Text>
    </Page>
  )
}
