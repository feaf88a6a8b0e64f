import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { Touchable } from '@/core/components/buttons/Touchable'
import { BankIcon, BanknoteIcon, BasketIcon } from '@/core/components/icons/drawings'
import { ICON_SIZE } from '@/core/components/icons/sizes'
import { radius, shadow, TOUCH_TARGET } from '@/core/components/scales'
import { useTheme } from '@/core/theme/theme'
import type { MapCanvasProps, MapMarker } from './mapTypes'

const drawings = { atm: BanknoteIcon, branch: BankIcon, store: BasketIcon }

/** A place on the map, in the middle of a touch target. */
export function Pin({ kind = 'branch', selected }: Pick<MapMarker, 'kind'> & { selected: boolean }) {
  const theme = useTheme()
  const Drawing = drawings[kind]
  const backgroundColor = theme.get(selected ? 'neutral.900' : 'action')
  return (
    <View style={styles.target}>
      <View style={[styles.pin, selected && styles.selected, { backgroundColor }]}>
        <Drawing width={ICON_SIZE.S} height={ICON_SIZE.S} fill="#fff" />
      </View>
    </View>
  )
}

type PlacePinProps = Pick<MapCanvasProps, 'selectedId' | 'onSelect'> & {
  marker: MapMarker
  style?: StyleProp<ViewStyle>
}

/** A pin with its name. It is a button only if it can be selected. */
export function PlacePin({ marker: { id, title, kind }, selectedId, onSelect, style }: PlacePinProps) {
  const pin = <Pin kind={kind} selected={id === selectedId} />
  return onSelect ? (
    <Touchable role="button" aria-label={title} onPress={() => onSelect(id)} style={style}>
      {pin}
    </Touchable>
  ) : (
    <View accessible role="img" aria-label={title} style={style}>
      {pin}
    </View>
  )
}

const styles = StyleSheet.create({
  target: { width: TOUCH_TARGET, height: TOUCH_TARGET, alignItems: 'center', justifyContent: 'center' },
  pin: {
    width: 32,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: '#fff',
    borderRadius: radius.round,
    boxShadow: shadow.mid,
  },
  selected: { width: 40, height: 40 },
})
