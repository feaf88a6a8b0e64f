import { Section, Text } from '@/core/components'
import { Markdown } from '@/core/components/markdown/Markdown'
import { useTexts } from '@/core/i18n/useTexts'
import type { MasterAgreement } from '../types'

const TABLES = ['HeadersEquitiesFees', 'HeadersFixedIncomeFees', 'HeadersAlternativeFees']
const NOTES = [
  ['condition1_title', 'condition1'],
  ['condition2_title', 'condition2'],
]
const PRIVATE_NOTES = [
  ['condition1_title', 'condition1'],
  ['pvtUAEResident', 'pvtUAEResidentDisc'],
  ['pvtNonUAEResident', 'pvtNonUAR_Resident'],
]

// Escapes asterisks, because a star in a cell refers to a note.
const lineOf = (cells: string[]) => `|${cells.join('|').replaceAll('*', '\\*')}|`
const tableOf = (headers: string[], rows: string[][]) =>
  [headers, headers.map(() => '-'), ...rows].map(lineOf).join('\n')

export function FeeSchedule({ fees = [], isPrivate }: Pick<MasterAgreement, 'fees'> & { isPrivate: boolean }) {
  const t = useTexts('codes.wealthOnboarding')
  const text = (key = '') => t(`feeScheduleForm.${key}`, { defaultValue: key })
  return (
    <Section>
      {TABLES.map((headers, at) => (
        <Section key={headers} title={text(`sections.${at}.title`)}>
          <Markdown>
            {tableOf(
              [0, 1, 2, 3].map((column) => text(`${headers}.${column}`)),
              fees[at] ?? [],
            )}
          </Markdown>
        </Section>
      ))}
      {(isPrivate ? PRIVATE_NOTES : NOTES).map(([mark, words]) => (
        <Text key={mark} variant="paragraph5" grey>
          {`${text(mark)} ${text(words).trim()}`}
        </Text>
      ))}
    </Section>
  )
}
