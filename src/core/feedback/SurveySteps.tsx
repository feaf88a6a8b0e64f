import { useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/core/components/buttons/Button'
import { CustomTextInput } from '@/core/components/forms/CustomTextInput'
import { Spacer } from '@/core/components/spacing/Spacer'
import { Text } from '@/core/components/typography/Text'
import { Face, GROWTH, type Rating, Smiley } from './Smiley'

const ratings: Rating[] = [1, 2, 3, 4, 5]
const longestComment = 160

export function RatingStep({
  title,
  onRate,
  onLeave,
}: {
  title: string
  onRate: (rating: Rating) => void
  onLeave: () => void
}) {
  const { t } = useTranslation()
  const [chosen, setChosen] = useState<Rating>()

  // Reports the answer after its animation. Leaving before that cancels it.
  useEffect(() => {
    if (!chosen) return
    const seen = setTimeout(() => onRate(chosen), GROWTH)
    return () => clearTimeout(seen)
  }, [chosen, onRate])

  return (
    <>
      <Text variant="heading5" role="heading" align="center">
        {title}
      </Text>
      <Spacer size="lg" />
      <View role="radiogroup" aria-label={title} style={styles.faces}>
        {ratings.map((value) => (
          <Smiley
            key={value}
            value={value}
            label={t(`feedback.ratings.${value}`)}
            chosen={value === chosen}
            faded={chosen !== undefined && value !== chosen}
            disabled={chosen !== undefined}
            onPress={() => setChosen(value)}
          />
        ))}
      </View>
      <View style={styles.ends} aria-hidden>
        <Text variant="paragraph5">{t('feedback.ratings.1')}</Text>
        <Text variant="paragraph5">{t('feedback.ratings.5')}</Text>
      </View>
      <Spacer size="lg" />
      <Button transparent onPress={onLeave}>
        {t('feedback.notNow')}
      </Button>
    </>
  )
}

export function CommentStep({ onSubmit, onLeave }: { onSubmit: (comment: string) => void; onLeave: () => void }) {
  const { t } = useTranslation()
  const [comment, setComment] = useState('')
  return (
    <>
      <Text variant="heading5" role="heading" align="center">
        {t('feedback.commentQuestion')}
      </Text>
      <Spacer size="lg" />
      <CustomTextInput
        label={t('feedback.commentLabel')}
        value={comment}
        onChangeText={setComment}
        multiline
        numberOfLines={8}
        maxLength={longestComment}
        charCount={longestComment}
      />
      <Spacer size="md" />
      <Button transparent onPress={onLeave}>
        {t('feedback.notNow')}
      </Button>
      <Spacer size="sm" />
      <Button onPress={() => onSubmit(comment)}>{t('feedback.submit')}</Button>
    </>
  )
}

export function ThankYouStep({ title, onLeave }: { title: string; onLeave: () => void }) {
  const { t } = useTranslation()
  return (
    <>
      <View style={styles.picture}>
        <Face rating={5} size={96} />
      </View>
      <Spacer size="md" />
      <Text variant="heading5" role="heading" align="center">
        {title}
      </Text>
      <Spacer size="lg" />
      <Button onPress={onLeave}>{t('feedback.close')}</Button>
    </>
  )
}

const styles = StyleSheet.create({
  faces: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: 12 },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
  picture: { alignItems: 'center' },
})
