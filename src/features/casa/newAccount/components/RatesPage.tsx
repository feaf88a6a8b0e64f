/*
 * Draws a product's rates as tables, with a tab for each set of rates, or without tabs when there
 * is just one set. RatesPage turns each Rates into a stack of InterestRateComponent tables, which
 * build their text keys from `count`, `column` and `ending`. The figures themselves are texts, so
 * another row needs both new texts and a higher `count`. The helpers at the end prepare the tabs
 * for single-currency products and, in TamsaRates, for several currencies.
 */
import { Fragment } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { AnalyticsTabView, Page, Text } from '@/core/components'
import { spacing } from '@/core/components/spacing/Spacer'
import { Tab } from '@/core/components/tabs/AnalyticsTabView'
import type { KeyIn, TextKey, TextsOf } from '@/core/i18n/textKeys'
import { useTexts } from '@/core/i18n/useTexts'
import { AccountIbanCard, FigureTable } from '../../shared/cards'
import { currenciesValues } from '../../shared/casaConstants'
import { useSegment } from '../../shared/segment'
import type { ProductTexts } from './ProductLanding'

/** A table. Its rows have the text keys "label1", "label2" … in the sections `${column}1` and `${column}2`. */
type Block = {
  /**
   * Serves as flag, as key into `captions` and as React key, so a currency may occur once per tab
   * and needs an entry in `captions`.
   */
  currency: string
  count: number
  /**
   * Picks the set of labels within one section. The column headers don't follow it.
   */
  column?: 'column' | 'revisedColumn'
  /** The table's name, if the page has several. */
  name?: TextKey
  /**
   * The section with the row labels, if it isn't the page's own. Headers and description still
   * come from the page's section.
   */
  rows?: ProductTexts
}
type Key = KeyIn<ProductTexts>
/** The suffix of text keys that differ for Islamic accounts. */
type Ending = '' | 'Islamic'
type Rates = { title: Key; subTitle?: Key; blocks: Block[] }

/**
 * The `!` at the lookup hides a missing currency from the type checker, so extend this map before
 * adding a table in another currency.
 */
const captions: Record<string, KeyIn<'codes.casa.interestRateComponent'>> = {
  AED: 'column1SubHeader',
  USD: 'column2SubHeader',
  GBP: 'column4SubHeader',
}

type TableProps = { texts: ProductTexts; ending: Ending; block: Block }

function InterestRateComponent({ texts, ending, block }: TableProps) {
  // With `count` 2 and the default column, the rows are column1.label1 beside column2.label1, then
  // column1.label2 beside column2.label2.
  const { currency, count, column = 'column', name, rows = texts } = block
  const { t } = useTranslation()
  const text = useTexts(texts)
  const row = useTexts(rows)
  const caption = useTexts('codes.casa.interestRateComponent')
  return (
    <View>
      <AccountIbanCard accountName={name ? t(name) : text('description')} flag={currency} />
      <FigureTable
        columns={[
          { header: text('column1.header'), caption: caption(captions[currency]!) },
          { header: text(`column2.header${ending}`), caption: caption('column3SubHeader') },
        ]}
        rows={Array.from({ length: count }, (_, at) => [
          row(`${column}1.label${at + 1}`),
          row(`${column}2.label${at + 1}`),
        ])}
      />
    </View>
  )
}

type Props = {
  texts: ProductTexts
  /** Set if the page has texts of its own for Islamic accounts. */
  ending?: Ending
  tabs: Rates[]
}

/**
 * `ending` is appended to the page's keys, so 'Islamic' turns `header` into `headerIslamic`. Tab
 * titles double as React keys and must differ within a page.
 */
export function RatesPage({ texts, ending = '', tabs }: Props) {
  const text: TextsOf<ProductTexts> = useTexts(texts)
  const draw = ({ subTitle, blocks }: Rates) => (
    <View style={styles.tab}>
      {!!subTitle && <Text grey>{text(subTitle)}</Text>}
      {blocks.map((block) => (
        <InterestRateComponent key={block.currency} texts={texts} ending={ending} block={block} />
      ))}
    </View>
  )
  return (
    <Page title={text(`header${ending}`)} heading={text(`baseTitle${ending}`)} intro={text(`title${ending}`)}>
      {tabs.length === 1 ? (
        tabs.map((tab) => <Fragment key={tab.title}>{draw(tab)}</Fragment>)
      ) : (
        <AnalyticsTabView refresh={false}>
          {tabs.map((tab) => (
            <Tab key={tab.title} title={text(tab.title)}>
              {draw(tab)}
            </Tab>
          ))}
        </AnalyticsTabView>
      )}
    </Page>
  )
}

const styles = StyleSheet.create({ tab: { gap: spacing.md, paddingTop: spacing.md } })

/** For products that are only available in dirhams. */
const currency = currenciesValues.AED
/**
 * The title is just a React key here, since a single tab is drawn without its title.
 */
export const oneTable = (count: number): Rates[] => [{ title: 'title', blocks: [{ currency, count }] }]
/**
 * Both tables share one section: the first tab reads revisedColumn1 and revisedColumn2, the second
 * column1 and column2.
 */
export const revisedAndEarlier = (count: number): Rates[] => [
  { title: 'tabOption1', subTitle: 'revisedSubHead', blocks: [{ currency, count, column: 'revisedColumn' }] },
  { title: 'tabOption2', blocks: [{ currency, count }] },
]

type TamsaProps = {
  texts: ProductTexts
  firstTab: 'tab1' | 'tabOption1'
  /** One table per currency. `revised` and `earlier` are the sections with its rows. */
  tables: { currency: string; name: TextKey; revised: ProductTexts; earlier: ProductTexts; count: number }[]
}

export function TamsaRates({ texts, firstTab, tables }: TamsaProps) {
  const islamic = useSegment().isIslamic ? 'Islamic' : ''
  // Here the two tabs differ by section and not by column: the same tables are used twice, with
  // `rows` pointing to the revised or the earlier section.
  const blocksOf = (rates: 'revised' | 'earlier') => tables.map((table) => ({ ...table, rows: table[rates] }))
  const tabs: Rates[] = [
    { title: firstTab, subTitle: `revisedSubHead${islamic}`, blocks: blocksOf('revised') },
    { title: `tab2${islamic}`, blocks: blocksOf('earlier') },
  ]
  return <RatesPage texts={texts} ending={islamic} tabs={tabs} />
}
