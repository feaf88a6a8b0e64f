import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { errorFloatingMessage } from '@/core/components'
import { buildConfig } from '@/core/config/buildConfig'
import { currentLanguage } from '@/core/i18n/texts'
import { navigateWithDeeplink } from '@/core/navigation/linking'
import { ClientType } from '@/core/network/clientType'
import { AUTHORISATION, getHeader, LOGIN_ID, PREFERED_LANGUAGE, X_AUTH, X_AUTH_TOKEN } from '@/core/network/tokens'
import { useSession } from '@/core/session/useSession'
import { getChatbotSdk } from './chatbotSdk'
import type { ChatEvent } from './chatbotSdk'
import './texts'

function onChatEvent({ event_code, path }: ChatEvent) {
  if (event_code === 'DEEPLINK_ROUTER' && path) navigateWithDeeplink(path)
}

/** Opens the chat with the customer's session. Calls `onUnavailable` if that fails. */
function showChatBot(loginID: string, onUnavailable: () => void) {
  const sdk = getChatbotSdk()
  if (!sdk) return onUnavailable()
  const headers = getHeader(ClientType.VOL)
  sdk.initialize({
    bot_id: buildConfig.BOT_ID,
    bot_name: buildConfig.BOT_NAME,
    server_url: buildConfig.BOT_SERVER_URL,
    jwt_server_url: buildConfig.BOT_JWT_SERVER_URL,
    branding_server_url: buildConfig.BOT_BRANDING_SERVER_URL,
    account_id: buildConfig.BOT_ACCOUNT_ID,
    [AUTHORISATION]: headers[AUTHORISATION] ?? '',
    [X_AUTH]: headers[X_AUTH_TOKEN] ?? '',
    [PREFERED_LANGUAGE]: currentLanguage(),
    [LOGIN_ID]: loginID,
  })
  sdk.isSessionExpired((isExpired) => (isExpired ? onUnavailable() : sdk.show(onChatEvent)))
}

export function useChat() {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const { loginID = '' } = useSession().sessionInfo
  return () => showChatBot(loginID, () => errorFloatingMessage(dispatch, t('help.chatUnavailable'), true))
}
