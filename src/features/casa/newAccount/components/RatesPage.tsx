import { Fragment } from 'react'
import { StyleSheet, View } from 'react-native'
import { AnalyticsTabView, Page, Text } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'
import { Tab } from '@/core/components/tabs/AnalyticsTabView'
import type { KeyIn, SectionIn, Translate } from '@/core/i18n/textKeys'
import { useTexts } from '@/core/i18n/useTexts'
import { AccountIbanCard, FigureTable } from '../../shared/cards'
import { currenciesValues } from '../../shared/casaConstants'
import { useSegment } from '../../shared/segment'
import '../../shared/texts'
import '../texts'

/** Every text of a table is the end of a key; its rows are "label1", "label2" … under `left` and `right`. */
type Block = {
  name: string
  currency: string
  column1Header: string
  column3Header: string
  left: string
  right: string
  count: number
}
type Rates = { title: string; subTitle?: string; blocks: Block[] }

const captions: Record<string, KeyIn<'codes.casa.interestRateComponent'>> = {
  AED: 'column1SubHeader',
  USD: 'column2SubHeader',
  GBP: 'column4SubHeader',
}

function InterestRateComponent({ text, block }: { text: Translate<never>; block: Block }) {
  const caption = useTexts('codes.casa.interestRateComponent')
  const { name, currency, column1Header, column3Header, left, right, count } = block
  return (
    <View>
      <AccountIbanCard accountName={text(name, { defaultValue: '' })} flag={currency} />
      <FigureTable
        columns={[
          { header: text(column1Header, { defaultValue: '' }), caption: caption(captions[currency]!) },
          { header: text(column3Header, { defaultValue: '' }), caption: caption('column3SubHeader') },
        ]}
        rows={Array.from({ length: count }, (_, at) => [left, right].map((column) => text(`${column}.label${at + 1}`)))}
      />
    </View>
  )
}

type Props = {
  texts: SectionIn<'codes.casa.products'>
  /** Where the page's own words stand, and the ending of their Islamic keys. */
  words: string
  ending?: string
  tabs: Rates[]
}

export function RatesPage({ texts, words, ending = '', tabs }: Props) {
  const text = useTexts(`codes.casa.products.${texts}`)
  const draw = ({ subTitle, blocks }: Rates) => (
    <View style={styles.tab}>
      {!!subTitle && <Text grey>{text(subTitle, { defaultValue: '' })}</Text>}
      {blocks.map((block) => (
        <InterestRateComponent key={block.currency} text={text} block={block} />
      ))}
    </View>
  )
  const own = (key: string) => text(`${words}.${key}${ending}`)
  return (
    <Page title={own('header')} heading={own('baseTitle')} intro={own('title')}>
      {tabs.length === 1 ? (
        tabs.map((tab) => <Fragment key={tab.title}>{draw(tab)}</Fragment>)
      ) : (
        <AnalyticsTabView refresh={false}>
          {tabs.map((tab) => (
            <Tab key={tab.title} title={text(tab.title, { defaultValue: '' })}>
              {draw(tab)}
            </Tab>
          ))}
        </AnalyticsTabView>
      )}
    </Page>
  )
}

const styles = StyleSheet.create({ tab: { gap: spacing.md, paddingTop: spacing.md } })

export const TABLE = 'interestTable'

/** A product that is held in dirhams alone. */
const inDirhams = (count: number, column = 'column'): Block => ({
  name: `${TABLE}.description`,
  currency: currenciesValues.AED,
  column1Header: `${TABLE}.column1.header`,
  column3Header: `${TABLE}.column2.header`,
  left: `${TABLE}.${column}1`,
  right: `${TABLE}.${column}2`,
  count,
})
export const oneTable = (count: number): Rates[] => [{ title: TABLE, blocks: [inDirhams(count)] }]
export const revisedAndEarlier = (count: number): Rates[] => [
  { title: `${TABLE}.tabOption1`, subTitle: `${TABLE}.revisedSubHead`, blocks: [inDirhams(count, 'revisedColumn')] },
  { title: `${TABLE}.tabOption2`, blocks: [inDirhams(count)] },
]

export const FIRST = 'firstInterestTable'

type TamsaProps = {
  texts: SectionIn<'codes.casa.products'>
  firstTab: string
  /** What follows a table's key in the tab of the revised rates, and in that of the earlier ones. */
  endings: [revised: string, earlier: string]
  tables: [currency: string, table: string, name: string, count: number][]
}

export function TamsaRates({ texts, firstTab, endings: [revised, earlier], tables }: TamsaProps) {
  const islamic = useSegment().isIslamic ? 'Islamic' : ''
  const blocksOf = (ending: string) =>
    tables.map(([currency, table, name, count]) => ({
      name,
      currency,
      count,
      column1Header: `${FIRST}.column1.header`,
      column3Header: `${FIRST}.column2.header${islamic}`,
      left: `${table}${ending}.column1`,
      right: `${table}${ending}.column2`,
    }))
  const tabs = [
    { title: `${FIRST}.${firstTab}`, subTitle: `${FIRST}.revisedSubHead${islamic}`, blocks: blocksOf(revised) },
    { title: `${FIRST}.tab2${islamic}`, blocks: blocksOf(earlier) },
  ]
  return <RatesPage texts={texts} words={FIRST} ending={islamic} tabs={tabs} />
}
