import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { StyleSheet, View } from 'react-native'
import { useBackKey } from '@/core/components/headers/useBackKey'
import { ChevronBackIcon, ChevronForwardIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { Loader } from '@/core/components/loaders/Loader'
import { GUTTER, TOUCH_TARGET } from '@/core/components/scales'
import { useMarkDirty } from '@/core/navigation/leaving'
import { makeStyles } from '@/core/theme/theme'
import { LoadFailed } from './LoadFailed'
import { isAllowed } from './origins'
import './texts'
import { type PageHistory, WebFrame, type WebFrameProps, type WebFrameRef } from './WebFrame'

type Props = Omit<WebFrameProps, 'ref' | 'origins' | 'onLoad' | 'onError' | 'onHistory'> & {
  /** The origins that the page may open, and whose messages are accepted. Defaults to the origin of `url`. */
  origins?: readonly string[]
  /** Shows buttons for back and forward below the page. */
  historyBar?: boolean
  /** Called if the page can't be loaded, or its URL isn't allowed. The customer sees an error anyway. */
  onError?: () => void
}

/** A web page within the app, which fills its space. The back key goes through the page's history before it leaves. */
export default function WebPage(props: Props) {
  const [attempt, setAttempt] = useState(0)
  return <Visit key={`${attempt} ${props.url}`} {...props} onRetry={() => setAttempt(attempt + 1)} />
}

function Visit({ url, origins = [url], historyBar, onError, onRetry, ...page }: Props & { onRetry: () => void }) {
  const { t } = useTranslation()
  const styles = useStyles()
  const markDirty = useMarkDirty()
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
          // The app can't see what customers enter on a partner's page, so it assumes that there is something.
          if (page.form || page.isVideoCall) markDirty()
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
