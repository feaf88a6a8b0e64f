/*
 * Shows a yes/no question for a debit card and, after a yes, a picture of the card with the
 * holder's name over it. The answer lives with the caller: a press goes out through `onChange` and
 * comes back as `value`.
 */
import { StyleSheet, View } from 'react-native'
import { RadioField, Text } from '@/core/components'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import type { Translate } from '@/core/i18n/textKeys'
import { SegmentPicture } from '@/core/journey/SegmentPicture'
import { useTheme } from '@/core/theme/theme'

type Props = {
  text: Translate<'debitCardYes' | 'debitCardNo'>
  /**
   * Undefined until the customer answers, so that no option is preselected and the caller can tell
   * "not yet" from "no". The preview stays away in both cases.
   */
  value?: boolean
  onChange: (isWanted: boolean) => void
  picture: string
  holder?: string
}

const getDebitCardChoices = (text: Translate<'debitCardYes' | 'debitCardNo'>) => [
  { value: true, label: text('debitCardYes') },
  { value: false, label: text('debitCardNo') },
]

/**
 * The height goes to both the frame and the picture, so change it here to keep them equal.
 */
const CARD = { width: 280, height: 176 }

/** Asks whether the customer wants a debit card, and previews it. */
export function DebitCardChoice({ text, value, onChange, picture, holder }: Props) {
  const theme = useTheme()
  return (
    <>
      <RadioField options={getDebitCardChoices(text)} value={value} onChange={onChange} />
      {value && (
        <View aria-hidden style={styles.card}>
          <SegmentPicture path={picture} height={CARD.height} />
          <Text variant="subtitle3" color={theme.get('onPrimary')} numberOfLines={1} style={styles.holder}>
            {holder}
          </Text>
        </View>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  // Cards are printed from left to right in every language.
  card: { ...CARD, direction: 'ltr', alignSelf: 'center', borderRadius: radius.lg, overflow: 'hidden' },
  holder: { position: 'absolute', left: spacing.lg, bottom: spacing.md },
})
