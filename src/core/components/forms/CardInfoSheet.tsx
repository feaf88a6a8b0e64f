import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/core/components/buttons/Button'
import { ActionItem } from '@/core/components/lists/ActionItem'
import { radius } from '@/core/components/scales'
import { SlideUp } from '@/core/components/sheets/SlideUp'
import { Spacer } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'

type Props = { title?: string; subtitle?: string; visible?: boolean; onDismiss?: () => void }

/** Shows a customer where on the card a number stands. */
export function CardInfoSheet({ title = '', subtitle = '', visible = false, onDismiss }: Props) {
  const { t } = useTranslation()
  return (
    <SlideUp backdrop topbar animationType="fade" visible={visible} onDismiss={onDismiss} aria-label={title}>
      <Spacer size="xl" />
      <CardGlyph />
      <ActionItem
        size="lg"
        middle={
          <Text variant="subtitle2" role="heading">
            {title}
          </Text>
        }
        desc={<Text variant="paragraph4">{subtitle}</Text>}
      />
      <Button onPress={onDismiss}>{t('signup.enterCardDetails.cardInfoModal.cta')}</Button>
      <Spacer size="xl" />
    </SlideUp>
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
