import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Touchable } from '@/core/components/buttons/Touchable'
import { CheckMark } from '@/core/components/forms/CheckMark'
import { FieldBox, type FieldBoxProps } from '@/core/components/forms/FieldBox'
import { OptionRow } from '@/core/components/forms/OptionRow'
import { ChevronDownIcon, RefreshIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { ICON_SIZE } from '@/core/components/icons/sizes'
import { Bone, Skeleton } from '@/core/components/loaders/Skeleton'
import { AccountLines, type AccountLinesProps } from '@/core/components/products/AccountRow'
import { Sheet } from '@/core/components/sheets/Sheet'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { TitledText } from '@/core/components/typography/TitledText'
import { useTheme } from '@/core/theme/theme'
import type { Amount } from '@/core/utils/amounts'
import { useSlab } from './AccountSlab'
import { availableOf, describeSource, isCardSource, type Source, sourceId, type WhyNot } from './sources'
import './texts'

type ListProps<Item> = {
  label?: string
  /** Accounts and cards in one list. */
  sources: readonly Item[] | null | undefined
  value?: Item | null
  onChange: (source: Item) => void
  /** A source with a reason is disabled, and shown last when the list opens. */
  whyNot?: WhyNot<Item>
  /** Sources in this currency with less than the amount are marked, but can still be chosen. */
  needs?: { amount: Amount; currency: string }
  /** Overrides parts of a row, e.g. its name or label. */
  describe?: (source: Item) => AccountLinesProps
}

/** Whether a source has too little. Only the bank knows if its balance is unknown or in another currency. */
export const isShort = (source: Source | null | undefined, needs: ListProps<Source>['needs']) =>
  Number(availableOf(source, needs?.currency)) < Number(needs?.amount)

type LinesProps<Item> = Pick<ListProps<Item>, 'describe'> & AccountLinesProps & { source: Item }

function SourceLines<Item extends Source>({ source, describe, ...lines }: LinesProps<Item>) {
  const { t } = useTranslation()
  const isSupplementary = Boolean(source.cardType) && source.cardType !== 'P'
  return (
    <AccountLines
      {...describeSource(source)}
      amount={availableOf(source)}
      currency={source.currency}
      grayLabel={isSupplementary ? t('global.supplementary') : undefined}
      {...describe?.(source)}
      {...lines}
    />
  )
}

/** The accounts and cards as a list, for a page without other fields. */
export function SourceList<Item extends Source>(props: ListProps<Item>) {
  const { label, sources, value, onChange, whyNot, needs, describe } = props
  const { t } = useTranslation()
  const theme = useTheme()
  // A source that gets its reason later, such as a frozen account, keeps its place.
  const [last] = useState(() => (sources ?? []).filter((source) => whyNot?.(source)).map(sourceId))
  const isLast = (source: Item) => last.includes(sourceId(source))
  const all = [...(sources ?? [])].sort((one, other) => Number(isLast(one)) - Number(isLast(other)))
  const groups = [
    { title: t('journey.source.accounts'), items: all.filter((source) => !isCardSource(source)) },
    { title: t('journey.source.cards'), items: all.filter(isCardSource) },
  ].filter(({ items }) => items.length)

  const option = (source: Item) => {
    const chosen = Boolean(value) && sourceId(value ?? {}) === sourceId(source)
    const reason = whyNot?.(source)
    return (
      <OptionRow
        key={sourceId(source)}
        chosen={chosen}
        disabled={Boolean(reason)}
        outline={theme.get('neutral.300')}
        onPress={() => onChange(source)}
        style={[styles.option, !!reason && { backgroundColor: theme.get('neutral.100') }]}
      >
        <View style={!!reason && styles.faint}>
          <SourceLines source={source} describe={describe} right={<CheckMark round checked={chosen} />} />
        </View>
        {!!(reason || isShort(source, needs)) && (
          <Text variant="paragraph5" type={reason ? undefined : 'error'}>
            {reason || t('global.insufficientFunds')}
          </Text>
        )}
      </OptionRow>
    )
  }

  return (
    <View role="radiogroup" aria-label={label ?? t('lable.payingFrom')} style={styles.groups}>
      {groups.map(({ title, items }) => (
        <View key={title} style={styles.group}>
          {groups.length > 1 && (
            <Text grey variant="caption1">
              {title}
            </Text>
          )}
          {items.map(option)}
        </View>
      ))}
    </View>
  )
}

type PickerProps<Item> = ListProps<Item> &
  FieldBoxProps & {
    /** The result of the `useRead` that loads the sources. */
    state?: { loading?: boolean; error?: unknown; retry?: () => void }
    /** Shown if there are no sources. */
    empty?: string
    /** Defaults to the label. */
    sheetTitle?: string
  }

/** The account or card that pays (or receives). A press opens a sheet with the others. */
export function SourcePicker<Item extends Source>(props: PickerProps<Item>) {
  const { ref, state, empty, sheetTitle, error: given, tip, ...list } = props
  const { t } = useTranslation()
  const theme = useTheme()
  const { slab, field } = useSlab()
  const [isOpen, setIsOpen] = useState(false)
  const { value, describe, onChange } = list
  const label = list.label ?? t('lable.payingFrom')
  const error = given || (isShort(value, list.needs) ? t('global.insufficientFunds') : undefined)
  const sources = list.sources ?? []
  const canChange = !value || sources.some((source) => sourceId(source) !== sourceId(value))

  const isNoneUsable = sources.every((source) => list.whyNot?.(source))

  const close = () => setIsOpen(false)
  const choose = (source: Item) => {
    close()
    onChange(source)
  }
  const renderIcon = (drawing: typeof down) => (
    <Icon size={ICON_SIZE.S} colour={theme.get('text')}>
      {drawing}
    </Icon>
  )

  const renderField = () => {
    if (value || sources.length)
      return (
        <Touchable
          aria-haspopup={canChange}
          onPress={canChange ? () => setIsOpen(true) : undefined}
          style={[slab, canChange && field, !!error && { borderColor: theme.get('error') }]}
        >
          {value ? (
            <SourceLines source={value} describe={describe} right={canChange && renderIcon(down)} />
          ) : (
            <View style={styles.line}>
              <Text grey style={styles.words}>
                {t(sources.some(isCardSource) ? 'journey.source.choose' : 'lable.selectAnAccount')}
              </Text>
              {renderIcon(down)}
            </View>
          )}
        </Touchable>
      )
    if (state?.loading)
      return (
        <View accessible role="progressbar" aria-label={t('kit.loading')} style={slab}>
          <Skeleton containerStyle={styles.group}>
            <Bone style={styles.longBone} />
            <Bone style={styles.shortBone} />
          </Skeleton>
        </View>
      )
    if (state?.error)
      return (
        <Touchable onPress={state.retry} style={slab}>
          <View style={styles.line}>
            <View style={styles.words}>
              <TitledText title={t('journey.source.failed')} text={t('global.tapToRefresh')} />
            </View>
            {renderIcon(<RefreshIcon />)}
          </View>
        </Touchable>
      )
    return (
      <View style={slab}>
        <Text grey>{empty ?? t('journey.source.none')}</Text>
      </View>
    )
  }

  return (
    <FieldBox ref={ref} error={error} tip={tip}>
      <View role="group" aria-label={label} style={styles.group}>
        <Text variant="subtitle3">{label}</Text>
        {renderField()}
      </View>
      <Sheet
        visible={isOpen}
        onDismiss={close}
        title={sheetTitle ?? label}
        secondary={isNoneUsable && { label: t('common.close'), onPress: close }}
      >
        <SourceList {...list} onChange={choose} />
      </Sheet>
    </FieldBox>
  )
}

const down = <ChevronDownIcon />

const styles = StyleSheet.create({
  groups: { gap: spacing.md },
  group: { gap: spacing.sm },
  option: { minHeight: 72, paddingVertical: spacing.sm },
  faint: { opacity: 0.5 },
  line: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  words: { flex: 1 },
  longBone: { width: '55%', height: spacing.md },
  shortBone: { width: '35%', height: spacing.md },
})
