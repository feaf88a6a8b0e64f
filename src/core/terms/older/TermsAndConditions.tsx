import { useEffect, useEffectEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Footer } from '@/core/components/buttons/Footer'
import { Markdown } from '@/core/components/markdown/Markdown'
import { GUTTER } from '@/core/components/scales'
import { Text } from '@/core/components/typography/Text'
import { currentLanguage } from '@/core/i18n/texts'
import { getTncContent } from '../tncContent'

type Props = {
  /** The title of the terms in the content system. */
  tncType?: string
  buttonText?: string
  buttonCallback?: () => void
  onError?: () => void
}

/** The body of a page: terms that scroll, above one button. They are read once, and nothing shows until then. */
export function TermsAndConditions({ tncType, buttonText = '', buttonCallback, onError }: Props) {
  const { t } = useTranslation()
  const [read, setRead] = useState<{ content?: string }>()

  const take = useEffectEvent((content?: string) => {
    setRead({ content })
    if (!content) onError?.()
  })

  useEffect(() => {
    if (!tncType) return
    let left = false
    getTncContent(tncType, currentLanguage())
      .catch(() => undefined)
      .then((content) => {
        if (!left) take(content)
      })
    return () => {
      left = true
    }
  }, [tncType])

  if (!read) return null
  return (
    <View style={styles.body}>
      {/* Focusable, so that a keyboard can scroll it. */}
      <ScrollView tabIndex={0} contentContainerStyle={styles.terms}>
        {read.content ? (
          <Markdown>{read.content}</Markdown>
        ) : (
          <Text variant="subtitle1">{t('errors.tncNotLoaded')}</Text>
        )}
      </ScrollView>
      <Footer action={{ label: buttonText, onPress: () => buttonCallback?.() }} />
    </View>
  )
}

const styles = StyleSheet.create({ body: { flex: 1 }, terms: { paddingHorizontal: GUTTER } })
