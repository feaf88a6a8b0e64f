import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { ChevronBackIcon, ChevronForwardIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { Loader } from '@/core/components/loaders/Loader'
import { GUTTER, TOUCH_TARGET } from '@/core/components/scales'
import { useNoteEntry } from '@/core/navigation/leaving'
import { makeStyles } from '@/core/theme/theme'
import { LoadFailed } from './LoadFailed'
import { isAllowed } from './origins'
import './texts'
import { type PageHistory, WebFrame, type WebFrameProps, type WebFrameRef } from './WebFrame'

type Props = Omit<WebFrameProps, 'ref' | 'origins' | 'onLoad' | 'onError' | 'onHistory'> & {
  /** Where the page may stand and lead, and whose messages count; without them the origin of `url`. */
  origins?: readonly string[]
  /** Buttons for back and forward under the page. */
  historyBar?: boolean
  /** The page could not be loaded, or its address is not allowed. The customer sees that anyway. */
  onError?: () => void
}

/** A page of the web inside the app. It fills its place; the back key walks through its history before it leaves. */
export default function WebPage(props: Props) {
  const [attempt, setAttempt] = useState(0)
  return <Visit key={`${attempt} ${props.url}`} {...props} onRetry={() => setAttempt(attempt + 1)} />
}

function Visit({ url, origins = [url], historyBar, onError, onRetry, ...page }: Props & { onRetry: () => void }) {
  const { t } = useTranslation()
  const styles = useStyles()
  const noteEntry = useNoteEntry()
  const frame = useRef<WebFrameRef>(null)
  const [isLoading, setLoading] = useState(true)
  const [isBroken, setBroken] = useState(false)
  const [history, setHistory] = useState<PageHistory>({ canGoBack: false, canGoForward: false })
  const hasFailed = isBroken || !isAllowed(url, origins)

  const goBack = () => frame.current?.goBack()
  useBackKey(history.canGoBack && !hasFailed ? goBack : undefined)

  const report = useEffectEvent(() => onError?.())
  useEffect(() => {
    if (hasFailed) report()
  }, [hasFailed])

  if (hasFailed)
    return (
      <View style={styles.fill}>
        <LoadFailed title={t('media.pageFailed')} onRetry={onRetry} />
      </View>
    )
  return (
    <View style={styles.fill}>
      <WebFrame
        {...page}
        ref={frame}
        url={url}
        origins={origins}
        onLoad={() => {
          setLoading(false)
          // Nobody can tell what customers enter where a partner serves them.
          if (page.form || page.isVideoCall) noteEntry()
        }}
        onError={() => setBroken(true)}
        onHistory={setHistory}
      />
      {isLoading && (
        <View style={StyleSheet.absoluteFill}>
          <Loader />
        </View>
      )}
      {historyBar && (
        <View style={styles.bar}>
          <Step label={t('media.previousPage')} Drawing={ChevronBackIcon} can={history.canGoBack} onPress={goBack} />
          <Step
            label={t('media.nextPage')}
            Drawing={ChevronForwardIcon}
            can={history.canGoForward}
            onPress={() => frame.current?.goForward()}
          />
        </View>
      )}
    </View>
  )
}

type StepProps = { label: string; Drawing: typeof ChevronBackIcon; can: boolean; onPress: () => void }

const Step = ({ label, Drawing, can, onPress }: StepProps) => (
  <Icon touchable aria-label={label} disabled={!can} themeVariant={can ? 'primary' : 'neutral.400'} onPress={onPress}>
    <Drawing />
  </Icon>
)

const useStyles = makeStyles((theme) =>
  StyleSheet.create({
    fill: { flex: 1 },
    bar: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      minHeight: TOUCH_TARGET,
      paddingHorizontal: GUTTER,
      borderTopWidth: 1,
      borderColor: theme.get('neutral.300'),
    },
  }),
)
