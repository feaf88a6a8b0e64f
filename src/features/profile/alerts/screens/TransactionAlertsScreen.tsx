import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { LabelledSwitch, Loaded, Page, PageFooter, Section, successFloatingMessage, TextField } from '@/core/components'
import { InfoIcon } from '@/core/components/icons/drawings'
import { GotItInfoSheet } from '@/core/components/sheets/GotItInfoSheet'
import { ROUTE_TRANSACTION_ALERTS_SCREEN } from '@/core/navigation/routeNames'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import {
  type Edits,
  getDataToBeUpdated,
  isLimitInputEnabled,
  isThresholdMissing,
  isValueNotUpdated,
  localPreferences,
  localThreshold,
  type Threshold,
} from '../localPreferences'
import {
  type AlertPreferences,
  fetchTransactionAlertPreferences,
  type Preference,
  PreferencesChannel,
  updateTransactionAlertPreferences,
} from '../state'

const thresholds = ['debitThreshold', 'creditThreshold'] as const
const noEdits: Edits = { switches: {} }

type SectionProps = { title: string; items: Preference[]; onChange: (switches: Edits['switches']) => void }

function PreferenceSectionView({ title, items, onChange }: SectionProps) {
  const { t } = useTranslation()
  const isAnyOn = items.some(({ enabled }) => enabled)
  const link = {
    label: t(isAnyOn ? 'transactionAlerts.preferences.disableAll' : 'transactionAlerts.preferences.enableAll'),
    onPress: () => onChange(Object.fromEntries(items.map(({ groupId }) => [groupId, !isAnyOn]))),
  }
  return (
    <Section title={title} link={link} gap="none">
      {items.map(({ groupId, enabled }) => (
        <LabelledSwitch
          key={groupId}
          label={t(`transactionAlerts.preferences.${groupId}`, { defaultValue: groupId })}
          isSwitchOn={enabled}
          handleSwitch={(isOn) => onChange({ [groupId]: isOn })}
        />
      ))}
    </Section>
  )
}

function AlertsForm({ fetched, isReloading }: { fetched: AlertPreferences; isReloading: boolean }) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const [edits, setEdits] = useState<Edits>(noEdits)
  const [handled, setHandled] = useState(fetched)
  if (fetched !== handled) {
    setHandled(fetched)
    // Saved edits would hide, and undo, what is changed on another phone later.
    if (isValueNotUpdated(fetched, edits)) setEdits(noEdits)
  }
  const [showsInfo, setShowsInfo] = useState(false)
  const { send, waiting } = useOrder(updateTransactionAlertPreferences, {
    onSuccess: () => successFloatingMessage(dispatch, t('transactionAlerts.successUpdateMessage')),
    lost: { navTo: ROUTE_TRANSACTION_ALERTS_SCREEN, btnText: t('transactionAlerts.title') },
  })
  const items = localPreferences(fetched, edits)
  const [hasTried, setHasTried] = useState(false)
  const isMissing = (name: Threshold) => isThresholdMissing(fetched, edits, name)
  const save = () => {
    setHasTried(true)
    if (!thresholds.some(isMissing)) send(getDataToBeUpdated(fetched, edits))
  }
  return (
    <>
      {Object.values(PreferencesChannel).map((channel) => (
        <PreferenceSectionView
          key={channel}
          title={t(`transactionAlerts.channels.${channel}`)}
          items={items.filter((item) => item.channel === channel)}
          onChange={(switches) => setEdits({ ...edits, switches: { ...edits.switches, ...switches } })}
        />
      ))}
      <Section
        title={t('transactionAlerts.amountSelection.title')}
        link={{ label: t('common.learnMore'), onPress: () => setShowsInfo(true) }}
      >
        {thresholds.map((name) => (
          // Unlike an `AmountField`, it accepts 0.
          <TextField
            key={name}
            label={t(`transactionAlerts.amountSelection.${name}`)}
            prefix="AED"
            format="whole"
            disabled={!isLimitInputEnabled(items, name)}
            value={localThreshold(fetched, edits, name)}
            onChangeText={(text) => setEdits({ ...edits, [name]: text })}
            error={hasTried && isMissing(name) && t('transactionAlerts.amountSelection.missing')}
          />
        ))}
      </Section>
      <GotItInfoSheet
        showModel={showsInfo}
        onDismiss={() => setShowsInfo(false)}
        icon={<InfoIcon />}
        title={t('transactionAlerts.amountSelection.title')}
        content={t('transactionAlerts.amountSelection.info')}
      />
      <PageFooter
        action={{
          label: t('common.save'),
          onPress: save,
          disabled: isValueNotUpdated(fetched, edits),
          // Until it has reloaded, changes would be compared with what the bank had before.
          loading: waiting || isReloading,
        }}
      />
    </>
  )
}

export default function TransactionAlertsScreen() {
  const { t } = useTranslation()
  const state = useRead(fetchTransactionAlertPreferences)
  return (
    <Page title={t('transactionAlerts.title')} intro={t('transactionAlerts.intro')}>
      <Loaded state={state}>{(fetched) => <AlertsForm fetched={fetched} isReloading={state.loading} />}</Loaded>
    </Page>
  )
}
