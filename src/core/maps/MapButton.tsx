import type { ReactElement } from 'react'
import { StyleSheet, type ViewStyle } from 'react-native'
import { Touchable } from '@/core/components/buttons/Touchable'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { MinusIcon, PlusIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { radius, shadow, TOUCH_TARGET } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { translate } from '@/core/i18n/texts'

type Props = {
  label: string
  style: ViewStyle
  disabled?: boolean
  onPress: () => void
  children: ReactElement<DrawingProps>
}

/** A round button at the edge of the map. `style` sets its vertical position. */
export const MapButton = ({ label, style, disabled, onPress, children }: Props) => (
  <Touchable role="button" aria-label={label} disabled={disabled} onPress={onPress} style={[styles.button, style]}>
    <Icon themeVariant={disabled ? 'neutral.400' : 'neutral.900'}>{children}</Icon>
  </Touchable>
)

/** `onZoom` gets 1 to zoom in and -1 to zoom out. `limit` is the step that isn't possible any more. */
export const ZoomButtons = ({ onZoom, limit }: { onZoom: (step: number) => void; limit?: number }) => (
  <>
    <MapButton label={translate('maps.zoomIn')} style={styles.first} disabled={limit === 1} onPress={() => onZoom(1)}>
      <PlusIcon />
    </MapButton>
    <MapButton
      label={translate('maps.zoomOut')}
      style={styles.second}
      disabled={limit === -1}
      onPress={() => onZoom(-1)}
    >
      <MinusIcon />
    </MapButton>
  </>
)

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    end: spacing.sm,
    width: TOUCH_TARGET,
    height: TOUCH_TARGET,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.round,
    backgroundColor: '#fff',
    boxShadow: shadow.mid,
  },
  first: { top: spacing.sm },
  second: { top: TOUCH_TARGET + 2 * spacing.sm },
})
