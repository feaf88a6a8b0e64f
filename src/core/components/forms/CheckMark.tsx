import { StyleSheet, View } from 'react-native'
import { CheckIcon } from '@/core/components/icons/drawings'
import { radius } from '@/core/components/scales'
import { useTheme } from '@/core/theme/theme'

type Props = { checked: boolean; color?: string; round?: boolean }

/** The mark of a checkbox: an empty outline, or filled with a tick. */
export function CheckMark({ checked, color, round = false }: Props) {
  const theme = useTheme()
  const ink = color ?? theme.get('neutral.900')
  const outline = color ?? theme.get('neutral.BlueishGray')
  return (
    <View
      style={[
        styles.mark,
        round && { borderRadius: radius.round },
        checked ? { backgroundColor: ink, borderColor: ink } : { borderColor: outline },
      ]}
    >
      {checked && <CheckIcon width={14} height={14} strokeWidth={3} fill={theme.get('onPrimary')} />}
    </View>
  )
}

const styles = StyleSheet.create({
  mark: {
    width: 20,
    height: 20,
    borderWidth: 1.5,
    borderRadius: radius.xs,
    alignItems: 'center',
    justifyContent: 'center',
  },
})
