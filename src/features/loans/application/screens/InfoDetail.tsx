import { Page, Section, Text } from '@/core/components'
import { ReviewList } from '@/core/journey/ReviewList'
import { aed } from '@/core/utils/amounts'
import { useIsNewcomer } from '../../shared/journey'
import {
  EMIRATI_ALLOWED_AGE,
  EMIRATI_MIN_SALARY,
  EXPAT_ALLOWED_AGE,
  EXPAT_MIN_SALARY,
  MIN_ELIGIBILITY_DEFAULT,
  MIN_TENOR_DEFAULT_BT,
} from '../../shared/loansConstants'
import { useLoanTranslation } from '../../shared/useLoanTranslation'

/** Explains who can apply and what is required, before any consent is given. */
export default function InfoDetail() {
  const lt = useLoanTranslation()
  const isNewcomer = useIsNewcomer()
  const applicants = (name: 'emirati' | 'expat', income: number, age: number) => ({
    label: lt(`infoDetail.${name}`),
    value: aed(income),
    note: lt('infoDetail.repaidBy', { age }),
  })
  const papers = [...(isNewcomer ? (['PASSPORT', 'VISA'] as const) : []), 'STL', 'SECURITY_CHEQUE'] as const
  return (
    <Page title={lt('infoDetail.title')}>
      <Section title={lt('infoDetail.income')} gap="xs">
        <ReviewList
          rows={[
            applicants('emirati', EMIRATI_MIN_SALARY, EMIRATI_ALLOWED_AGE),
            applicants('expat', EXPAT_MIN_SALARY, EXPAT_ALLOWED_AGE),
          ]}
        />
      </Section>
      <Section title={lt('infoDetail.least')} gap="xs">
        <ReviewList
          rows={[
            { label: lt('configureLoanOffer.loanAmount'), value: aed(MIN_ELIGIBILITY_DEFAULT) },
            { label: lt('loanDetail.tenor'), value: lt('common.months', { count: MIN_TENOR_DEFAULT_BT }) },
          ]}
        />
      </Section>
      <Section title={lt('infoDetail.papers')} gap="xs">
        {papers.map((name) => (
          <Text key={name} grey>
            {lt(`uploadDocuments.names.${name}`)}
          </Text>
        ))}
      </Section>
    </Page>
  )
}
