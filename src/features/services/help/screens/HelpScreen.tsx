import { useTranslation } from 'react-i18next'
import { ClickEventCodes } from '@/core/analytics/clickEvents'
import { Button, ListRow, Page, Permission, Section } from '@/core/components'
import { ChatIcon, DocumentIcon, FlagIcon, TasksIcon } from '@/core/components/icons/drawings'
import {
  ROUTE_SELECT_HELP_OPTION,
  ROUTE_SERVICE_REQUEST_SCREEN,
  ROUTE_TRACK_EXISTING_COMPLAINT,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { ActionKeys } from '@/core/session/actionKeys'
import { useChat } from '@/features/chat/useChat'
import { OtherWaysToGetHelp } from '../components/OtherWaysToGetHelp'

const helpOptions = [
  {
    title: 'global.contactForm.options.trackExisting',
    icon: <TasksIcon />,
    route: ROUTE_TRACK_EXISTING_COMPLAINT,
    needs: ActionKeys.COMPLAINTS_VIEW,
  },
  {
    title: 'global.contactForm.options.RaisCompaint',
    icon: <FlagIcon />,
    route: ROUTE_SELECT_HELP_OPTION,
    needs: ActionKeys.COMPLAINTS_CREATE,
  },
  {
    title: 'global.contactForm.options.requestService',
    icon: <DocumentIcon />,
    route: ROUTE_SERVICE_REQUEST_SCREEN,
    needs: ActionKeys.SERVICE_REQUEST_CREATE,
  },
] as const

export default function HelpScreen({ navigation }: ScreenProps) {
  const { t } = useTranslation()
  const openChat = useChat()
  return (
    <Page title={t('global.contactForm.helpScreen.heading')} heading={t('global.contactForm.helpScreen.subHeading')}>
      <Permission restrictKeys={[ActionKeys.KORE_CHATBOT_View]}>
        <Button icon={<ChatIcon />} analyticsId={ClickEventCodes.CONTACT_FORM_CHATBOT} onPress={openChat}>
          {t('global.contactForm.helpScreen.chatButton')}
        </Button>
      </Permission>
      <Section title={t('global.contactForm.helpScreen.secondSubHeading')} gap="none">
        {helpOptions.map(({ title, icon, route, needs }) => (
          <Permission key={title} restrictKeys={[needs]}>
            <ListRow icon={icon} title={t(title)} onPress={() => navigation.navigate(route)} />
          </Permission>
        ))}
      </Section>
      <OtherWaysToGetHelp />
    </Page>
  )
}
