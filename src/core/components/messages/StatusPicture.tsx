import { StyleSheet, View } from 'react-native'
import { useShortScreen } from '@/core/components/layouts/useShortScreen'
import { radius } from '@/core/components/scales'
import { useTheme } from '@/core/theme/theme'
import { TroubleIllustration } from './illustrations'
import { StatusBadge } from './StatusBadge'
import type { Variant } from './variants'

const halos: Partial<Record<Variant, string>> = { success: 'green', inProgress: 'blueGray', info: 'amber' }

/** The picture of a result above a message: the badge in a halo, or on a torn page after a failure. */
export function StatusPicture({ variant, small = false }: { variant: Variant; small?: boolean }) {
  const theme = useTheme()
  const isSmall = useShortScreen() || small
  const halo = halos[variant]
  if (!halo)
    return (
      <TroubleIllustration
        width={isSmall ? 140 : 200}
        // Warnings and errors share this picture, so both have the red badge.
        badge={<StatusBadge bare variant="error" size={isSmall ? 'md' : 'lg'} />}
      />
    )
  const ring = (step: number) => [
    styles.ring,
    { padding: isSmall ? 10 : 16, backgroundColor: theme.get(`category.${halo}.${step}`) },
  ]
  return (
    <View style={ring(50)} aria-hidden>
      <View style={ring(100)}>
        <StatusBadge bare variant={variant} size={isSmall ? 'lg' : 'xl'} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({ ring: { borderRadius: radius.round } })
