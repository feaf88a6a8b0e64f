import { useTranslation } from 'react-i18next'
import { ListRow, Section, Sheet } from '@/core/components'
import { MailIcon, PhoneIcon } from '@/core/components/icons/drawings'
import { buildConfig } from '@/core/config/buildConfig'
import { callNumber, sendEmail } from '@/core/utils/outsideApps'

type ContactType = 'phone' | 'email'

function ContactRow({ type, label, value }: { type: ContactType; label: string; value: string }) {
  const reach = () => (type === 'phone' ? callNumber(value) : sendEmail(value))
  // These characters keep the digit groups of a number in order in Arabic.
  return (
    <ListRow
      icon={type === 'phone' ? <PhoneIcon /> : <MailIcon />}
      title={label}
      text={value ? `\u202a${value}\u202c` : 'N/A'}
      onPress={value ? reach : undefined}
    />
  )
}

const contacts = [
  { label: 'codes.oza.dariruzBankNRI.contactModal.dubaiCall', type: 'phone', value: buildConfig.NRI_DUBAI_PHONE },
  { label: 'codes.oza.dariruzBankNRI.contactModal.abdCall', type: 'phone', value: buildConfig.NRI_ABU_DHABI_PHONE },
  { label: 'codes.oza.dariruzBankNRI.contactModal.dubaiEmail', type: 'email', value: buildConfig.NRI_DUBAI_EMAIL },
  { label: 'codes.oza.dariruzBankNRI.contactModal.abdEmail', type: 'email', value: buildConfig.NRI_ABU_DHABI_EMAIL },
] as const

/** The contacts of the partner bank's offices in the UAE. */
export function NRIContactList() {
  const { t } = useTranslation()
  return (
    <Section gap="none">
      {contacts.map(({ label, ...contact }) => (
        <ContactRow key={label} {...contact} label={t(label)} />
      ))}
    </Section>
  )
}

export function NRIContactModal({ visible, onDismiss }: { visible: boolean; onDismiss: () => void }) {
  const { t } = useTranslation()
  return (
    <Sheet
      visible={visible}
      onDismiss={onDismiss}
      title={t('codes.oza.dariruzBankNRI.contactModal.title')}
      text={t('codes.oza.dariruzBankNRI.contactModal.desc')}
      action={{ label: t('codes.oza.dariruzBankNRI.contactModal.okay'), onPress: onDismiss }}
    >
      <NRIContactList />
    </Sheet>
  )
}
