import { StyleSheet, View } from 'react-native'
import { Radio, Text } from '@/core/components'
import { Touchable } from '@/core/components/buttons/Touchable'
import { CheckMark } from '@/core/components/forms/CheckMark'
import { radius, TOUCH_TARGET } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { makeStyles } from '@/core/theme/theme'
import { CurrencyFlag } from '@/features/transfers/shared/CurrencyFlag'

type Props = {
  currencyCode: string
  name?: string
  /** Replaces the currency code. */
  title?: string
  selected?: boolean
  type?: 'checkbox' | 'radio'
  /** For display only: without the control on the right. */
  noRight?: boolean
  withBorder?: boolean
  boldMiddle?: boolean
  onSelect?: (code: string) => void
}

/** A row for a currency, or for an account in it. */
export function CurrencyItem(props: Props) {
  const { currencyCode, name, title = currencyCode, selected = false, type = 'checkbox', noRight, onSelect } = props
  const styles = useStyles()
  const style = [styles.row, props.withBorder && styles.framed, props.withBorder && selected && styles.chosen]
  const words = (
    <>
      <CurrencyFlag code={currencyCode} size={36} />
      <View style={styles.words}>
        <Text variant={props.boldMiddle ? 'subtitle3' : 'paragraph4'}>{title}</Text>
        {!!name && (
          <Text variant="paragraph5" grey>
            {name}
          </Text>
        )}
      </View>
    </>
  )
  if (noRight) return <View style={style}>{words}</View>
  return (
    <Touchable role={type} aria-checked={selected} onPress={() => onSelect?.(currencyCode)} style={style}>
      {words}
      {type === 'checkbox' ? <CheckMark checked={selected} /> : <Radio themeVariant="neutral" selected={selected} />}
    </Touchable>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: TOUCH_TARGET, paddingVertical: spacing.sm },
    framed: {
      paddingHorizontal: spacing.md,
      borderWidth: 1,
      borderRadius: radius.md,
      borderColor: theme.get('neutral.300'),
    },
    chosen: { borderWidth: 2, borderColor: theme.get('neutral.CopyGray') },
    words: { flex: 1 },
  }),
)
