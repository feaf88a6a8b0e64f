import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Touchable } from '@/core/components/buttons/Touchable'
import { Icon } from '@/core/components/icons/Icon'
import { Text } from '@/core/components/typography/Text'
import { ChevronDownIcon } from '@/core/components/icons/drawings'
import { ICON_SIZE } from '@/core/components/icons/sizes'
import { GUTTER, radius, TOUCH_TARGET } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { groundFor, inkOf } from '@/core/theme/readableOn'
import { makeStyles, useTheme } from '@/core/theme/theme'
import { testProps } from '@/core/utils/testProps'

/** The end of a range of dates that is being changed. */
export const FromTo = { FROM: 0, TO: 1 } as const
export type RangeEnd = (typeof FromTo)[keyof typeof FromTo]

type Props = {
  /** The dates as the customer sees them. */
  startDate: string
  endDate: string
  changeDateRange?: (end: RangeEnd) => void
  /** Keeps the strip inside its parent. Otherwise it extends over the page's side padding. */
  noMargin?: boolean
}

/** The date range of a list. A press on either date changes it. */
export function DateRangeStrip({ startDate, endDate, changeDateRange = () => {}, noMargin = false }: Props) {
  const { t } = useTranslation()
  const styles = useStyles()
  return (
    <View style={[styles.strip, noMargin ? styles.inset : styles.bleed]}>
      <RangeDate
        label={t('lable.from')}
        date={startDate}
        id="DateStripFrom"
        onPress={() => changeDateRange(FromTo.FROM)}
      />
      <RangeDate label={t('lable.to')} date={endDate} id="DateStripFromTo" onPress={() => changeDateRange(FromTo.TO)} />
    </View>
  )
}

function RangeDate({ label, date, id, onPress }: { label: string; date: string; id: string; onPress: () => void }) {
  const styles = useStyles()
  const theme = useTheme()
  const ink = groundFor(theme.get('neutral.200'), inkOf(theme, 'action'))
  return (
    <Touchable aria-label={`${label} ${date}`} onPress={onPress} style={styles.date}>
      <Text {...testProps(id)} variant="caption2">
        {label}
      </Text>
      <Text variant="buttonLink2" color={ink}>
        {date}
      </Text>
      <View style={styles.arrow}>
        <Icon size={ICON_SIZE.S} colour={ink}>
          <ChevronDownIcon />
        </Icon>
      </View>
    </Touchable>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    strip: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      justifyContent: 'space-between',
      backgroundColor: theme.get('neutral.200'),
    },
    bleed: { marginHorizontal: -GUTTER, paddingHorizontal: GUTTER },
    inset: { paddingHorizontal: spacing.sm, borderRadius: radius.md },
    date: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      alignContent: 'center',
      columnGap: spacing.xs,
      minHeight: TOUCH_TARGET,
      maxWidth: '100%',
    },
    // The drawing has padding of its own.
    arrow: { marginHorizontal: -spacing.xs },
  }),
)
