import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { radius } from '@/core/components/scales'
import { Sheet } from '@/core/components/sheets/Sheet'

type Props = { title?: string; subtitle?: string; visible?: boolean; onDismiss?: () => void }

/** Shows where to find a number on the bank card. */
export function CardInfoSheet({ title = '', subtitle = '', visible = false, onDismiss }: Props) {
  const { t } = useTranslation()
  return (
    <Sheet
      visible={visible}
      onDismiss={onDismiss}
      title={title}
      text={subtitle}
      action={{ label: t('signup.enterCardDetails.cardInfoModal.cta'), onPress: onDismiss }}
    >
      <CardGlyph />
    </Sheet>
  )
}

/** A small bank card with two rings in its corner. */
const CardGlyph = () => (
  <View style={styles.card} aria-hidden>
    <View style={[styles.ring, styles.behind]} />
    <View style={[styles.ring, styles.before]} />
  </View>
)

const styles = StyleSheet.create({
  card: {
    width: 61,
    height: 42,
    borderRadius: radius.sm,
    backgroundColor: 'rgb(44, 72, 162)',
    flexDirection: 'row',
    justifyContent: 'flex-end',
    alignItems: 'flex-end',
    padding: 5,
  },
  ring: { width: 12, height: 12, borderRadius: 6 },
  behind: { marginEnd: -5, backgroundColor: 'rgba(255, 255, 255, 0.5)' },
  before: { backgroundColor: 'rgba(255, 255, 255, 0.85)' },
})
