import { useEffect, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native'
import { LoadFailed } from '@/core/components/media/LoadFailed'
import { Loader } from '@/core/components/loaders/Loader'
import { radius } from '@/core/components/scales'
import { spacing } from '@/core/components/spacing/Spacer'
import { bytesOf } from '@/core/files/files'
import type { Bytes } from '@/core/files/fileTypes'
import { openOutside } from '@/core/platform/openOutside'
import { makeStyles } from '@/core/theme/theme'
import type PdfPages from './PdfPages'
import './texts'

type Props = {
  /** The URL of a public or a local file. */
  url?: string
  /** Replaces the URL: Base64, with or without "data:" before it. */
  data?: string
  title?: string
  style?: StyleProp<ViewStyle>
}

/** A PDF that fills its space and fits its width. It shows its own loading and error states. */
export function PdfView({ style, ...document }: Props) {
  const styles = useStyles()
  const [attempt, setAttempt] = useState(0)
  const source = document.data || document.url
  return (
    <View style={[styles.ground, style]}>
      {!!source && <Attempt key={`${attempt} ${source}`} {...document} onRetry={() => setAttempt(attempt + 1)} />}
    </View>
  )
}

const load = (url = '', data = '') => Promise.all([bytesOf(data ? { data } : { url }), import('./PdfPages')])

/** A document may link to any address. Only these kinds are opened. */
const follow = (link: string) => /^(https?|mailto|tel):/i.test(link) && openOutside(link)

function Attempt({ url, data, title, onRetry }: Props & { onRetry: () => void }) {
  const { t } = useTranslation()
  const [loaded, setLoaded] = useState<{ bytes: Bytes; Pages: typeof PdfPages }>()
  const [phase, setPhase] = useState<'loading' | 'shown' | 'failed'>('loading')

  useEffect(() => {
    load(url, data).then(
      ([bytes, pages]) => setLoaded({ bytes, Pages: pages.default }),
      () => setPhase('failed'),
    )
  }, [url, data])

  if (phase === 'failed') return <LoadFailed title={t('documents.pdf.failed')} onRetry={onRetry} />
  return (
    <>
      {loaded && (
        <loaded.Pages
          bytes={loaded.bytes}
          title={title || t('documents.pdf.title')}
          onShown={() => setPhase('shown')}
          onError={() => setPhase('failed')}
          onLink={follow}
        />
      )}
      {phase === 'loading' && (
        <View style={StyleSheet.absoluteFill}>
          <Loader />
        </View>
      )}
    </>
  )
}

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    ground: {
      flex: 1,
      overflow: 'hidden',
      backgroundColor: theme.get('neutral.300'),
      // Gives the white paper an edge on a white page.
      borderColor: theme.get('neutral.300'),
      borderWidth: spacing.xs,
      borderRadius: radius.md,
    },
  }),
)
