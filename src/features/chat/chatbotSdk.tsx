import { NativeModules } from 'react-native'

export type ChatbotConfig = Record<
  | 'bot_id'
  | 'bot_name'
  | 'server_url'
  | 'jwt_server_url'
  | 'branding_server_url'
  | 'account_id'
  | 'authorization'
  | 'xauth'
  | 'preferred_language'
  | 'login_id',
  string
>
export type ChatEvent = { event_code?: string; path?: string }

export type ChatbotSdk = {
  initialize(config: ChatbotConfig): void
  isSessionExpired(callback: (isExpired: boolean) => void): void
  show(onEvent: (event: ChatEvent) => void): void
}

/** The vendor's native module. Undefined in builds without it. */
export const getChatbotSdk = (): ChatbotSdk | undefined => NativeModules.ChatbotSdk
