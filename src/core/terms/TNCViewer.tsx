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
  /** Called with the version of the terms after each fetch. */
  onSuccess?: (version: string) => void
  onError?: () => void
  isLoaderRequired?: boolean
  customMarkdownStyle?: MarkdownStyle
  /** Values for the placeholders in the text, e.g. `customer` for ${{customer}}. */
  placeholderData?: Record<string, string>
}

const fillPlaceholders = (text: string, values: Record<string, string> = {}) =>
  Object.entries(values).reduce((filled, [name, value]) => filled.replace(`\${{${name}}}`, () => value), text)

/** The current terms and conditions from the content system. They are refetched on every focus. */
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

  const showTerms = useEffectEvent(({ content, version }: Awaited<ReturnType<typeof getTncData>>) => {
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
    let isCancelled = false
    getTncData(tncType, currentLanguage()).then(
      (terms) => {
        if (!isCancelled) showTerms(terms)
      },
      () => {
        if (!isCancelled) fail()
      },
    )
    return () => {
      isCancelled = true
      setState('loading')
    }
  }, [isFocused, tncType])

  if (state === 'failed') return <Text variant="subtitle1">{t('errors.tncNotLoaded')}</Text>
  if (state === 'loading' && isLoaderRequired && isFocused) return <LogoLoader />
  return text ? <Markdown style={customMarkdownStyle}>{text}</Markdown> : null
}
