import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { LogoLoader } from '@/core/components/loaders/LogoLoader'
import { Markdown, type MarkdownStyle } from '@/core/components/markdown/Markdown'
import { Text } from '@/core/components/typography/Text'
import { currentLanguage } from '@/core/i18n/texts'
import { getTncData } from './tncContent'

type Props = {
  /** The title of the terms in the content system. */
  tncType: string
  /** Called with the version of the terms each time they have been read. */
  onSuccess?: (version: string) => void
  onError?: () => void
  isLoaderRequired?: boolean
  customMarkdownStyle?: MarkdownStyle
  /** Values for the marks in the text: `customer` stands as ${{customer}} there. */
  placeholderData?: Record<string, string>
}

const fillPlaceholders = (text: string, values: Record<string, string> = {}) =>
  Object.entries(values).reduce((filled, [name, value]) => filled.replace(`\${{${name}}}`, () => value), text)

/** Terms and conditions as the bank's editors last wrote them, read anew each time the screen comes to the front. */
export function TNCViewer({
  tncType,
  onSuccess,
  onError,
  isLoaderRequired = true,
  customMarkdownStyle,
  placeholderData,
}: Props) {
  const { t } = useTranslation()
  const isFocused = useIsFocused()
  const [text, setText] = useState('')
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading')

  const take = useEffectEvent(({ content, version }: Awaited<ReturnType<typeof getTncData>>) => {
    setText(fillPlaceholders(content, placeholderData))
    setState('shown')
    onSuccess?.(version)
  })
  const fail = useEffectEvent(() => {
    setState('failed')
    onError?.()
  })

  useEffect(() => {
    if (!isFocused) return
    let left = false
    getTncData(tncType, currentLanguage()).then(
      (terms) => {
        if (!left) take(terms)
      },
      () => {
        if (!left) fail()
      },
    )
    return () => {
      left = true
      setState('loading')
    }
  }, [isFocused, tncType])

  if (state === 'failed') return <Text variant="subtitle1">{t('errors.tncNotLoaded')}</Text>
  if (state === 'loading' && isLoaderRequired && isFocused) return <LogoLoader />
  return text ? <Markdown style={customMarkdownStyle}>{text}</Markdown> : null
}
