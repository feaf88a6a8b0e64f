import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { MailIcon, PhoneIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { ActionItem } from '@/core/components/lists/ActionItem'
import { buildConfig } from '@/core/config/buildConfig'
import { useAppSelector } from '@/core/state/useAppSelector'
import { callNumber, sendEmail } from '@/core/utils/outsideApps'
import { contactUsData } from './contactUsData'
import { ContactUsTypes } from './contactTypes'

type ContactProps = { userSegment?: string; hideExtra?: boolean }

/** The help lines of a segment, which a press calls, and its e-mail address unless `hideExtra` is set. */
export function SegmentSpecificContacUs({ userSegment = '', hideExtra = false }: ContactProps) {
  const { t } = useTranslation()
  const contacts = contactUsData(t)
  const { helpLines, email } = contacts[userSegment] ?? contacts[buildConfig.DEFAULT_USER_SEGMENT]!
  return (
    <View>
      {helpLines.map(({ label, number }) => (
        <ActionItem
          key={number}
          size="xs"
          left={
            <Icon chip>
              <PhoneIcon />
            </Icon>
          }
          middleText={label}
          descText={number}
          role="link"
          onSelect={() => callNumber(number)}
        />
      ))}
      {!hideExtra && (
        <ActionItem
          size="xs"
          left={
            <Icon chip>
              <MailIcon />
            </Icon>
          }
          middleText={t('kit.contact.email')}
          descText={email}
          role="link"
          onSelect={() => sendEmail(email)}
        />
      )}
    </View>
  )
}

/** The contacts for customers of any segment. */
export const GenericContactUs = () => <SegmentSpecificContacUs />

type Props = { type?: keyof typeof ContactUsTypes; hideExtra?: boolean }

export function ContactUs({ type = ContactUsTypes.GENERIC, hideExtra }: Props) {
  const userSegment = useAppSelector((state) => state.app.setup.userSegments)
  if (type === ContactUsTypes.GENERIC) return <GenericContactUs />
  return <SegmentSpecificContacUs userSegment={userSegment} hideExtra={hideExtra} />
}
