import { lazy, type Ref, Suspense, useImperativeHandle, useState } from 'react'
import type { ModalProps, StyleProp, ViewStyle } from 'react-native'
import { LogoLoader } from '@/core/components/loaders/LogoLoader'
import { FullScreen } from '@/core/components/sheets/FullScreen'
import { buildConfig } from '@/core/config/buildConfig'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useTimer } from '@/core/state/useTimer'
import { recaptchaOrigins, recaptchaPage, WebViewMassageTypes } from './recaptchaPage'

const InlinePage = lazy(() => import('./InlinePage'))
const LOAD_TIMEOUT = 10_000

export type GoogleRecaptchaRef = { open: () => void; close: () => void }

type Props = {
  ref?: Ref<GoogleRecaptchaRef>
  onVerify?: (token: string) => void
  onError?: (error: unknown) => void
  modalProps?: Partial<ModalProps>
  webViewStyle?: StyleProp<ViewStyle>
  isEnterprise?: boolean
  hideLoader?: boolean
}

/** Checks that the user is a person. Open it by its ref when the form is sent. */
export function GoogleRecaptcha({
  ref,
  onVerify,
  onError,
  modalProps,
  webViewStyle,
  isEnterprise = false,
  hideLoader = false,
}: Props) {
  const language = useAppSelector((state) => state.app.setup.lang) || 'en'
  const [visible, setVisible] = useState(false)
  const [loading, setLoading] = useState(true)
  const timer = useTimer()

  const close = () => {
    timer.stop()
    setVisible(false)
  }
  const fail = (error: unknown) => {
    close()
    onError?.(error)
  }
  useImperativeHandle(ref, () => ({
    open: () => {
      setVisible(true)
      setLoading(true)
      timer.start(() => {
        setLoading(false)
        fail('')
      }, LOAD_TIMEOUT)
    },
    close,
  }))

  const receive = (data: string) => {
    let message: { type?: string; payload?: unknown } | null
    try {
      message = JSON.parse(data)
    } catch (error) {
      return fail(error)
    }
    if (message?.type === WebViewMassageTypes.LOADED) {
      timer.stop()
      setLoading(false)
    } else if (message?.type === WebViewMassageTypes.ERROR) fail(message.payload)
    else if (message?.type === WebViewMassageTypes.CLOSE) close()
    else if (message?.type === WebViewMassageTypes.VERIFY) {
      close()
      onVerify?.(String(message.payload ?? ''))
    }
  }

  return (
    <FullScreen aria-label="reCAPTCHA" {...modalProps} visible={visible} onRequestClose={close}>
      <Suspense>
        <InlinePage
          html={recaptchaPage({ siteKey: buildConfig.RECAPTCHA_KEY, language, isEnterprise })}
          baseUrl={buildConfig.RECAPTCHA_DOMAIN}
          origins={recaptchaOrigins}
          onMessage={receive}
          onError={(failure) => onError?.(failure)}
          style={webViewStyle}
        />
      </Suspense>
      {loading && !hideLoader && <LogoLoader />}
    </FullScreen>
  )
}
