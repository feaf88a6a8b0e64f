import { Fragment, useState } from 'react'
import { useTranslation } from 'react-i18next'
import { useDispatch } from 'react-redux'
import { Loaded, Page, Section, successFloatingMessage } from '@/core/components'
import type { TextKey } from '@/core/i18n/textKeys'
import { type ROUTE_PROFILE, ROUTE_UPDATE_ADDRESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { useRead } from '@/core/state/useRead'
import { DocumentInfoRow } from '../../shared/DocumentInfoRow'
import { addressOf, concatenated } from '../address'
import { EditEmailSheet, EditPhoneSheet } from '../components/editSheets'
import { addressDetails, customerPrimaryDetails } from '../fields'
import { ADDRESS_TYPES, type CustomerProfile, getCustomerProfile, type ProfileChange } from '../state'
import { useProfileUpdate } from '../useProfileUpdate'

export default function ProfileDetailsScreen({ navigation, route }: ScreenProps<typeof ROUTE_PROFILE>) {
  const { t } = useTranslation()
  const dispatch = useDispatch()
  const details = useRead(getCustomerProfile, undefined, { hidesStale: true })
  const update = useProfileUpdate()
  const [editing, setEditing] = useState<keyof CustomerProfile>()
  /** Incremented after each saved change, which resets the sheets. After a refusal they keep their input. */
  const [saved, setSaved] = useState(0)
  const { isUpdated } = route.params

  useOnFocus(() => {
    if (!isUpdated) return
    successFloatingMessage(dispatch, t('updateProfile.updated'), true)
    setSaved(saved + 1)
    navigation.setParams({ isUpdated: false })
  }, isUpdated)

  const close = () => setEditing(undefined)
  const save = (change: ProfileChange) => {
    close()
    update(change)
  }
  const row = (label: TextKey, value?: string) => ({
    label: t(label),
    value: value || t('updateProfile.notGiven'),
    actionLabel: t(value ? 'lable.change' : 'global.add'),
  })

  const sections = (profile: CustomerProfile) => (
    <>
      {customerPrimaryDetails.map(({ title, info }) => (
        <Section key={title} title={t(title)} gap="none">
          {info
            .filter(({ valueKey, editable }) => editable || profile[valueKey])
            .map(({ label, valueKey, icon, value, editable, note, opens }) => (
              <DocumentInfoRow
                key={label}
                {...row(label, value ? value(profile[valueKey]) : profile[valueKey])}
                icon={icon}
                flagOf={valueKey === 'nationality' ? profile.nationality : undefined}
                note={note && t(note)}
                onPress={opens ? () => navigation.navigate(opens) : editable ? () => setEditing(valueKey) : undefined}
              />
            ))}
        </Section>
      ))}
      <Section title={t('profile.tabs.details.categoryTitleAddress')} gap="none">
        {Object.values(ADDRESS_TYPES).map((type) => (
          <DocumentInfoRow
            key={type}
            {...row(addressDetails[type].label, concatenated(addressOf(profile, type)))}
            icon={addressDetails[type].icon}
            onPress={() => navigation.navigate(ROUTE_UPDATE_ADDRESS, { type, profile })}
          />
        ))}
      </Section>
    </>
  )

  return (
    <Page title={t('profile.tabs.details.title')}>
      <Loaded state={details}>{sections}</Loaded>
      <Fragment key={saved}>
        <EditPhoneSheet
          show={editing === 'phoneNumber'}
          onDismiss={close}
          onEditPhone={(phoneNumber) => save({ phoneNumber })}
        />
        <EditEmailSheet show={editing === 'email'} emailType="email" onDismiss={close} onEditEmail={save} />
        <EditEmailSheet
          show={editing === 'secondaryEmail'}
          emailType="secondaryEmail"
          onDismiss={close}
          onEditEmail={save}
        />
      </Fragment>
    </Page>
  )
}
