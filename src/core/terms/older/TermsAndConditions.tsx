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

/**
 * The body of a page with scrolling terms above one button. The terms are fetched once, and nothing is shown until
 * then.
 */
export function TermsAndConditions({ tncType, buttonText = '', buttonCallback, onError }: Props) {
  const { t } = useTranslation()
  const [terms, setTerms] = useState<{ content?: string }>()

  const showTerms = useEffectEvent((content?: string) => {
    setTerms({ content })
    if (!content) onError?.()
  })

  useEffect(() => {
    if (!tncType) return
    let isCancelled = false
    getTncContent(tncType, currentLanguage())
      .catch(() => undefined)
      .then((content) => {
        if (!isCancelled) showTerms(content)
      })
    return () => {
      isCancelled = true
    }
  }, [tncType])

  if (!terms) return null
  return (
    <View style={styles.body}>
      {/* Focusable, so that a keyboard can scroll it. */}
      <ScrollView tabIndex={0} contentContainerStyle={styles.terms}>
        {terms.content ? (
          <Markdown>{terms.content}</Markdown>
        ) : (
          <Text variant="subtitle1">{t('errors.tncNotLoaded')}</Text>
        )}
      </ScrollView>
      <Footer action={{ label: buttonText, onPress: () => buttonCallback?.() }} />
    </View>
  )
}

const styles = StyleSheet.create({ body: { flex: 1 }, terms: { paddingHorizontal: GUTTER } })
