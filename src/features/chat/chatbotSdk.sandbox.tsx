import { useState } from 'react'
import { ListRow, Section, Sheet, Text, TextField } from '@/core/components'
import { ChatIcon } from '@/core/components/icons/drawings'
import { prompt } from '@/core/components/sheets/Prompts'
import { buildConfig } from '@/core/config/buildConfig'
import {
  NAVIGATOR_ATM_LOCATOR,
  ROUTE_ESTATEMENT_SUBSCRIBE_OR_MANAGE_SCREEN,
  ROUTE_LIMIT_MANAGEMENT_LISTING,
} from '@/core/navigation/routeNames'
import type { RouteName } from '@/core/navigation/screenProps'
import type * as Release from './chatbotSdk'

/** Replaces the vendor's chat. This assistant knows a few topics and opens their screens. */

type Words = { en: string; ar: string }
type Topic = { words: RegExp; name: Words; route: RouteName }

const topics: Topic[] = [
  {
    words: /limit|حد/i,
    name: { en: 'Transaction limits', ar: 'حدود المعاملات' },
    route: ROUTE_LIMIT_MANAGEMENT_LISTING,
  },
  {
    words: /atm|branch|صراف|فرع/i,
    name: { en: 'ATMs and branches', ar: 'أجهزة الصراف والفروع' },
    route: NAVIGATOR_ATM_LOCATOR,
  },
  {
    words: /statement|كشف|كشوف/i,
    name: { en: 'E-statements', ar: 'الكشوف الإلكترونية' },
    route: ROUTE_ESTATEMENT_SUBSCRIBE_OR_MANAGE_SCREEN,
  },
]

const words = {
  title: { en: 'Sandbox assistant', ar: 'المساعد التجريبي' },
  hello: { en: 'Hello! How can I help you?', ar: 'مرحباً! كيف يمكنني مساعدتك؟' },
  found: { en: 'You will find that here:', ar: 'تجد ذلك هنا:' },
  unknown: { en: 'I can help with these:', ar: 'يمكنني مساعدتك في ما يلي:' },
  message: { en: 'Your message', ar: 'رسالتك' },
  close: { en: 'Close', ar: 'إغلاق' },
  send: { en: 'Send', ar: 'إرسال' },
}

let language: keyof Words = 'en'
let hasToken = false

function Chat({ visible, answer }: { visible: boolean; answer: (topic?: Topic) => void }) {
  const [typed, setTyped] = useState('')
  const [sentText, setSentText] = useState('')
  const found = topics.filter((topic) => topic.words.test(sentText))
  const send = () => {
    setSentText(typed.trim())
    setTyped('')
  }
  return (
    <Sheet
      visible={visible}
      onDismiss={() => answer()}
      icon={<ChatIcon />}
      title={words.title[language]}
      text={words.hello[language]}
      secondary={{ label: words.close[language], onPress: () => answer() }}
      action={{ label: words.send[language], onPress: send, disabled: !typed.trim() }}
    >
      {!!sentText && (
        <Section gap="sm">
          <Text variant="subtitle3" align="end">
            {sentText}
          </Text>
          <Text grey>{(found.length ? words.found : words.unknown)[language]}</Text>
          {(found.length ? found : topics).map((topic) => (
            <ListRow key={topic.route} title={topic.name[language]} onPress={() => answer(topic)} />
          ))}
        </Section>
      )}
      <TextField label={words.message[language]} value={typed} onChangeText={setTyped} onSubmitEditing={send} />
    </Sheet>
  )
}

export const getChatbotSdk: typeof Release.getChatbotSdk = () => ({
  initialize({ preferred_language, xauth }) {
    language = preferred_language === 'ar' ? 'ar' : 'en'
    hasToken = Boolean(xauth)
  },
  isSessionExpired: (callback) => callback(!hasToken),
  async show(onEvent) {
    const topic = await prompt<Topic>((sheet) => <Chat {...sheet} />)
    if (topic)
      onEvent({ event_code: 'DEEPLINK_ROUTER', path: `${buildConfig.DEEPLINK_PREFIX}Postlogin/${topic.route}` })
  },
})
