import type { ReactElement } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import Svg, { Circle, Path, Rect } from 'react-native-svg'
import { Text } from '@/core/components'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { type IllustrationProps, Scene } from '@/core/components/messages/illustrations'
import { spacing } from '@/core/components/spacing/Spacer'

/** The provider's colour, which is the same in every theme. */
const VEVO = '#3d3a9e'

type LogoPosition = 'flex-start' | 'center' | 'flex-end'

export function VevoLogo({ position = 'center' }: { position?: LogoPosition }) {
  const { t } = useTranslation()
  return (
    <View style={[styles.logo, { justifyContent: position }]}>
      <Text grey variant="paragraph5">
        {t('vevo.logoText')}
      </Text>
      <Svg width={20} height={20} viewBox="0 0 20 20" aria-hidden>
        <Rect width={20} height={20} rx={6} fill={VEVO} />
        <Path
          d="m5.5 6.5 4.5 8 4.5-8"
          fill="none"
          stroke="#fff"
          strokeWidth={2.4}
          strokeLinecap="round"
          strokeLinejoin="round"
        />
      </Svg>
      <Text variant="subtitle3" color={VEVO}>
        {t('vevo.name')}
      </Text>
    </View>
  )
}

export const WalletIllustration = (props: IllustrationProps & { sign?: ReactElement<DrawingProps> }) => (
  <Scene {...props}>
    {({ soft, strong }) => (
      <>
        <Rect x={70} y={58} width={92} height={56} rx={8} fill={soft} transform="rotate(-10 116 86)" />
        <Rect x={52} y={88} width={136} height={102} rx={16} fill="#fff" />
        <Path d="M188 112h-32a15 15 0 0 0 0 30h32Z" fill={soft} />
        <Circle cx={158} cy={127} r={3} fill={strong} stroke={strong} />
      </>
    )}
  </Scene>
)

const styles = StyleSheet.create({ logo: { flexDirection: 'row', alignItems: 'center', gap: spacing.xs } })
