import { Switch as PlatformSwitch, StyleSheet, type SwitchProps } from 'react-native'
import { useIsInputLocked } from '@/core/navigation/inputLock'
import { useMarkDirty } from '@/core/navigation/leaving'
import { useTheme } from '@/core/theme/theme'

type Props = SwitchProps & {
  /** The colour of the outline and the thumb. */
  color?: string
}

/** An on-off switch. Give it a label, or use `LabelledSwitch`. */
export function Switch({ value = false, color, style, onValueChange, ...rest }: Props) {
  const isLocked = useIsInputLocked()
  const markDirty = useMarkDirty()
  const theme = useTheme()
  const ink = color ?? theme.get('neutral.900')
  const ground = theme.get('onPrimary')
  return (
    <PlatformSwitch
      value={value}
      trackColor={{ true: ink, false: ground }}
      thumbColor={value ? ground : ink}
      ios_backgroundColor={ground}
      {...{ activeThumbColor: ground, activeTrackColor: ink }}
      {...rest}
      onValueChange={(isOn) => {
        if (isLocked) return
        markDirty()
        return onValueChange?.(isOn)
      }}
      style={[styles.switch, { borderColor: ink }, style]}
    />
  )
}

const styles = StyleSheet.create({
  switch: { borderWidth: 2, borderRadius: 14, transform: [{ scaleX: 0.8 }, { scaleY: 0.8 }] },
})
