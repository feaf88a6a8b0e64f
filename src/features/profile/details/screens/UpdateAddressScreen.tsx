import { useTranslation } from 'react-i18next'
import { Button, Page, rules, TextField, useForm } from '@/core/components'
import { CopyIcon } from '@/core/components/icons/drawings'
import { CountryField } from '@/core/lists/CountryField'
import type { ROUTE_UPDATE_ADDRESS } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { getCountryName } from '@/core/utils/countries'
import { RegEx } from '@/core/utils/validators'
import { addressChange, addressOf } from '../address'
import { addressDetails } from '../fields'
import { ADDRESS_TYPES } from '../state'
import { useProfileUpdate } from '../useProfileUpdate'

export default function UpdateAddressScreen({ route }: ScreenProps<typeof ROUTE_UPDATE_ADDRESS>) {
  const { type, profile } = route.params
  const { t } = useTranslation()
  const update = useProfileUpdate()
  const { label, isCountryDropdown } = addressDetails[type]
  const line = rules.matches(new RegExp(RegEx.PROFILE_ADDRESS), t('updateProfile.address.invalid'))
  const form = useForm(
    addressOf(profile, type),
    {
      line1: [rules.required(), line],
      line2: line,
      line3: line,
      line4: [rules.required(), line],
    },
    { keeps: false },
  )

  const permanent = addressOf(profile, ADDRESS_TYPES.PERMANANT)
  const canCopy = type !== ADDRESS_TYPES.PERMANANT && permanent.line1 && (isCountryDropdown || permanent.line4 === 'AE')
  const copyPermanent = () => {
    for (const name of ['line1', 'line2', 'line3'] as const) form.set(name, permanent[name])
    // The permanent address has no emirate.
    form.set('line4', isCountryDropdown ? permanent.line4 : '')
  }
  const country = form.choice('line4')
  return (
    <Page
      title={t(label)}
      intro={t('updateProfile.address.intro')}
      action={{ label: t('common.save'), onPress: form.submit((address) => update(addressChange(type, address))) }}
    >
      {(['line1', 'line2', 'line3'] as const).map((name) => (
        <TextField key={name} label={t(`updateProfile.address.${name}`)} maxLength={35} {...form.text(name)} />
      ))}
      {isCountryDropdown ? (
        <CountryField
          label={t('updateProfile.address.country')}
          {...country}
          value={
            country.value ? { code: country.value, name: getCountryName(country.value) ?? country.value } : undefined
          }
          onChange={({ code }) => country.onChange(code)}
        />
      ) : (
        <TextField label={t('updateProfile.address.emirate')} maxLength={35} {...form.text('line4')} />
      )}
      {!!canCopy && (
        <Button link icon={<CopyIcon />} onPress={copyPermanent}>
          {t('updateProfile.address.copyPermanent')}
        </Button>
      )}
    </Page>
  )
}
