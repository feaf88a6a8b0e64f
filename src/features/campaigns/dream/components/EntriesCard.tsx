import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Button, Card, Icon, Text, TextBold } from '@/core/components'
import { CheckIcon, InfoIcon } from '@/core/components/icons/drawings'
import { spacing } from '@/core/components/spacing/Spacer'
import { type Target, useNavigation } from '@/core/navigation/screenProps'
import { openOutside } from '@/core/platform/openOutside'
import { useTheme } from '@/core/theme/theme'
import { Drawing } from '../../shared/pictures'

type Props = {
  imageUrl?: string
  title?: string
  subtitle?: string
  statusInfo?: string
  buttonText?: string
  complete?: boolean
  /** How often this way has counted, and the maximum. */
  steps?: { count: number; threshold: number }
  target?: Target
  externalLink?: string
  infoModal?: boolean
  onInfoIconPress?: () => void
}

/** One way of earning entries, with the customer's progress. */
export function EntriesCard(props: Props) {
  const { imageUrl = '', title, subtitle, statusInfo, buttonText, complete, steps } = props
  const { target, externalLink, infoModal, onInfoIconPress } = props
  const { t } = useTranslation()
  const navigation = useNavigation()
  const theme = useTheme()
  if (!title) return null
  const open = () =>
    externalLink ? openOutside(externalLink) : target && navigation.navigate(target.route, target.params)
  const filled = theme.get(complete ? 'success' : 'accent')
  return (
    <Card.Base flat border style={styles.card}>
      <View style={styles.row}>
        <Drawing uri={imageUrl} width={56} height={56} />
        <View style={styles.words}>
          <Text testID="entriesCardTitle" variant="subtitle2">
            {title}
          </Text>
          <Text testID="entriesCardSubtitle" variant="paragraph5" grey>
            {subtitle}
          </Text>
        </View>
        {infoModal && (
          <Icon touchable size={20} aria-label={t('campaigns.about', { title })} onPress={onInfoIconPress}>
            <InfoIcon />
          </Icon>
        )}
      </View>
      {steps && (
        <View aria-hidden style={styles.steps}>
          {Array.from({ length: steps.threshold }, (_, at) => (
            <View key={at} style={[styles.step, at < steps.count && { backgroundColor: filled }]} />
          ))}
        </View>
      )}
      <View style={styles.row}>
        <View testID="entriesCardStatusInfo" style={styles.words}>
          <TextBold text={statusInfo} />
        </View>
        {complete && (
          <Icon size={20} colour={filled}>
            <CheckIcon />
          </Icon>
        )}
        {!complete && !!buttonText && (
          <Button small transparent testID="entriesCardButton" onPress={open}>
            {buttonText}
          </Button>
        )}
      </View>
    </Card.Base>
  )
}

const styles = StyleSheet.create({
  card: { gap: spacing.md },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  words: { flex: 1, gap: spacing.xxs },
  steps: { flexDirection: 'row', gap: spacing.xs },
  step: { flex: 1, height: 6, borderRadius: 3, backgroundColor: '#e6e6e6' },
})
