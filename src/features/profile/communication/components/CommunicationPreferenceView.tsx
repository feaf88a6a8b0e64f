import { useTranslation } from 'react-i18next'
import { InfoMessageRow, LabelledSwitch, Section } from '@/core/components'
import { type Channel, type Channels, commOptions } from '../state'

type Props = { offered?: readonly Channel[]; channels: Channels; onChange: (channels: Channels) => void }

/** A switch for each channel through which the bank may send offers. */
export function CommunicationPreferenceView({ offered = commOptions, channels, onChange }: Props) {
  const { t } = useTranslation()
  return (
    <Section gap="sm">
      {offered.map((code) => (
        <LabelledSwitch
          key={code}
          label={t(`communicationPreference.options.${code}`)}
          isSwitchOn={channels[code]}
          handleSwitch={(isOn) => onChange({ ...channels, [code]: isOn })}
        />
      ))}
      <InfoMessageRow infoMessage={t('communicationPreference.note')} />
    </Section>
  )
}
