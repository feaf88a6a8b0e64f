import { LinearGradient } from 'expo-linear-gradient'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Ellipse, Svg } from 'react-native-svg'
import { Balance, Icon, ICON_SIZE, Text } from '@/core/components'
import { CertificateIcon } from '@/core/components/icons/drawings'
import { radius, shadow } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { useTheme } from '@/core/theme/theme'
import type { CertificateDetails } from '../../shared/types'
import { certificateNumbers } from '../certificateDetailsData'

const GOLD = '#F3D89A'

/** The fine lines of a printed security. */
const Rosette = ({ side }: { side: 'start' | 'end' }) => (
  <View aria-hidden style={[styles.rosette, { [side]: -110 }]}>
    <Svg width={220} height={220} viewBox="-110 -110 220 220" opacity={0.2}>
      {Array.from({ length: 12 }, (_, at) => (
        <Ellipse
          key={at}
          rx={100}
          ry={44}
          transform={`rotate(${at * 15})`}
          fill="none"
          stroke={GOLD}
          strokeWidth={0.7}
        />
      ))}
    </Svg>
  </View>
)

/** A prize certificate as it would look on paper. */
export function CertificateSummary({ product: certificate = {} }: { product?: CertificateDetails }) {
  const { t } = useTranslation()
  const deep = useTheme().get('action.900')
  return (
    <View style={styles.summary}>
      <View style={[styles.paper, { backgroundColor: deep }]}>
        <LinearGradient colors={['rgba(0, 0, 0, 0.2)', 'rgba(0, 0, 0, 0.55)']} style={StyleSheet.absoluteFill} />
        <Rosette side="start" />
        <Rosette side="end" />
        <View style={styles.frame}>
          <Icon size={ICON_SIZE.XL} colour={GOLD}>
            <CertificateIcon />
          </Icon>
          <Text variant="caption1" color={GOLD} align="center">
            {t('products.vtcDetails.certificate')}
          </Text>
          <Balance
            centered
            size="page"
            color="#ffffff"
            currency={certificate.currency}
            amount={certificate.presentValue}
          />
          <Text variant="paragraph5" color="#ffffff" align="center">
            {certificateNumbers(certificate)}
          </Text>
        </View>
      </View>
      <Text grey heighted variant="paragraph4" align="center">
        {t('products.vtcDetails.inEveryDraw')}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  summary: { gap: spacing.md, marginTop: spacing.sm },
  paper: { overflow: 'hidden', padding: spacing.sm, borderRadius: radius.lg, boxShadow: shadow.mid },
  rosette: { position: 'absolute', top: 0, bottom: 0, justifyContent: 'center' },
  frame: {
    alignItems: 'center',
    gap: spacing.xs,
    paddingVertical: spacing.lg,
    borderWidth: 1,
    borderColor: `${GOLD}99`,
    borderRadius: radius.sm,
  },
})
