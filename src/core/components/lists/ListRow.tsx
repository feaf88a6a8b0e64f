import type { ReactElement, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { ChevronForwardIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { ICON_SIZE } from '@/core/components/icons/sizes'
import { spacing } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { ActionItem, type ActionItemProps } from './ActionItem'

type Props = Pick<ActionItemProps, 'left' | 'disabled' | 'analyticsId' | 'testID'> & {
  title: string
  text?: string
  /** A drawing, shown in a chip. Anything else goes into `left`. */
  icon?: ReactElement<DrawingProps>
  /** At the end of the row: a text, an amount, a short tag, a switch. */
  value?: ReactNode
  /** Below the texts: a tag that is too long for the end of the row. */
  tag?: ReactNode
  onPress?: () => void
}

/** A row of a list or a menu. It has an arrow if it can be pressed. */
export const ListRow = ({ title, text, icon, value, tag, onPress, ...row }: Props) => (
  <ActionItem
    size={text ? 'sm' : 'md'}
    alignRight="center"
    left={icon && <Icon chip>{icon}</Icon>}
    {...row}
    middleText={title}
    middle={
      <>
        {!!text && (
          <Text variant="paragraph5" heighted grey>
            {text}
          </Text>
        )}
        {tag && <View style={styles.tag}>{tag}</View>}
      </>
    }
    onSelect={onPress}
    right={
      <View style={styles.end}>
        {typeof value === 'string' ? <Text variant="subtitle3">{value}</Text> : value}
        {onPress && (
          <Icon size={ICON_SIZE.S} themeVariant="neutral.BlueishGray">
            <ChevronForwardIcon />
          </Icon>
        )}
      </View>
    }
  />
)

const styles = StyleSheet.create({
  end: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  tag: { alignItems: 'flex-start', marginTop: spacing.xs },
})
