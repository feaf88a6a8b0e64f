import type { ReactNode } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { withAnalytics } from '@/core/analytics/withAnalytics'
import { Spacer, type SpacerSize, spacing } from '@/core/components/spacing/Spacer'
import { Text, type TextProps } from '@/core/components/typography/Text'
import { useLargeText } from '@/core/components/typography/useLargeText'
import { makeStyles } from '@/core/theme/theme'
import { RowFrame, type RowFrameProps } from './RowFrame'

/** The vertical padding of a row, by its `size`. */
export const itemSizes: Record<string, number> = { xs: spacing.sm, sm: 12, md: spacing.md, lg: spacing.lg }

type Content = {
  left?: ReactNode
  middleText?: string
  descText?: string
  descTextProps?: Partial<TextProps>
  /** added to the middle column after the texts */
  middle?: ReactNode
  /** last in the middle column, after a gap of `descSpaceSize` */
  desc?: ReactNode
  descSpaceSize?: SpacerSize
  right?: ReactNode
  rightText?: string
  /** under the whole row, inside the pressable area */
  bottom?: ReactNode
  /** the title small and grey above a strong description */
  reverseGrey?: boolean
  /** a line under the texts, beside the icon */
  border?: boolean
  size?: string
  iconPaddingRight?: number
  alignRight?: ViewStyle['alignSelf']
}

/** Passed by callers, but ignored. A `grey` row has no background of its own, like every row. */
type Ignored = { grey?: boolean; view?: boolean; themeColor?: string; separator?: boolean }

export type ActionItemProps = Content &
  Ignored &
  Omit<RowFrameProps, 'children' | keyof Content> & { analyticsId?: string }

/** The row of nearly every list: a left slot, a title above a description, and a right slot. */
export const ActionItem = ({ analyticsId, ...props }: ActionItemProps) =>
  analyticsId && props.onSelect ? <ReportedRow {...props} analyticsId={analyticsId} /> : <Row {...props} />

function Row({
  left,
  middleText,
  descText,
  descTextProps,
  middle,
  desc,
  descSpaceSize = 'xs',
  right,
  rightText,
  bottom,
  reverseGrey,
  border,
  size = '',
  iconPaddingRight = 14,
  alignRight = 'flex-start',
  grey: _grey,
  view: _view,
  themeColor: _themeColor,
  separator: _separator,
  ...frame
}: Omit<ActionItemProps, 'analyticsId'>) {
  const styles = useStyles()
  const isLarge = useLargeText()
  const room = { paddingVertical: itemSizes[size] ?? spacing.md }
  return (
    <RowFrame {...frame}>
      <View style={styles.row}>
        {left && <View style={[styles.left, { marginEnd: iconPaddingRight }]}>{left}</View>}
        <View style={[styles.beside, room, border && styles.line]}>
          <View style={[styles.middle, isLarge && styles.wide]}>
            {!!middleText && (
              <Text heighted variant={reverseGrey ? 'paragraph5' : 'subtitle3'} grey={reverseGrey}>
                {middleText}
              </Text>
            )}
            {!!descText && (
              <Text {...descTextProps} heighted variant={reverseGrey ? 'subtitle3' : 'paragraph4'} grey={!reverseGrey}>
                {descText}
              </Text>
            )}
            {middle}
            {desc && <Spacer size={descSpaceSize} />}
            {desc}
          </View>
          {(right || rightText) && (
            <View style={[styles.right, { alignSelf: alignRight }]}>
              {right || <Text variant="body4">{rightText}</Text>}
            </View>
          )}
        </View>
      </View>
      {bottom}
    </RowFrame>
  )
}

const ReportedRow = withAnalytics()(Row)

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center' },
    // Keeps a large picture away from the row's edges.
    left: { paddingVertical: spacing.sm },
    // With large text, the right slot wraps below the texts.
    beside: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: spacing.sm },
    middle: { flex: 1, minWidth: '45%', justifyContent: 'center' },
    wide: { minWidth: '60%' },
    right: { flexShrink: 0, maxWidth: '100%', marginStart: 'auto' },
    line: { borderBottomWidth: StyleSheet.hairlineWidth, borderBottomColor: theme.get('neutral.GrayishGray') },
  }),
)
