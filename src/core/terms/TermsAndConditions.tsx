import { useEffect, useEffectEvent, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { Button } from '@/core/components/buttons/Button'
import { Markdown } from '@/core/components/markdown/Markdown'
import { spacing } from '@/core/components/spacing/Spacer'
import { currentLanguage } from '@/core/i18n/texts'
import { getTncContent } from './tncContent'

type Props = {
  /** The title of the terms in the content system. */
  tncType?: string
  buttonText?: string
  buttonCallback?: () => void
  onError?: () => void
}

const stay = () => {}

/** Terms with a button under them, as one part of a page. */
export function TermsAndConditions({ tncType, buttonText = '', buttonCallback = stay, onError }: Props) {
  const [text, setText] = useState<string>()
  const fail = useEffectEvent(() => {
    setText('')
    onError?.()
  })

  useEffect(() => {
    if (tncType) getTncContent(tncType, currentLanguage()).then(setText, () => fail())
  }, [tncType])

  if (text === undefined) return null
  return (
    <View style={styles.page}>
      <ScrollView style={styles.page}>
        <Markdown>{text}</Markdown>
      </ScrollView>
      <Button style={styles.button} onPress={buttonCallback}>
        {buttonText}
      </Button>
    </View>
  )
}

const styles = StyleSheet.create({ page: { flex: 1 }, button: { marginVertical: spacing.md } })
