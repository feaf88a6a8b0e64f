import { useTranslation } from 'react-i18next'
import { DateField, SelectField, TextField, useForm } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { CountryField } from '@/core/lists/CountryField'
import { CUSTOMER } from '@/core/navigation/answers'
import { ROUTE_INSURANCE_HOME_PAYMENT_SUMMARY } from '@/core/navigation/routeNames'
import { useNavigation } from '@/core/navigation/screenProps'
import { showRepeatable } from '@/core/state/showFailure'
import { useOrder } from '@/core/state/useOrder'
import { useRead } from '@/core/state/useRead'
import { useToday } from '@/core/state/useToday'
import { getCountryName } from '@/core/utils/countries'
import { toDate } from '@/core/utils/dates'
import { formatEidNo } from '@/core/utils/texts'
import { genderOf } from '../../documents/state'
import { ContactFields, contactOf } from '../../shared/components/ContactFields'
import { type Frame, LoadedStep, Step } from '../../shared/components/Step'
import { contactRules, emiratesIdRules, filled } from '../../shared/fieldRules'
import { formatMobileNum, oicFormatDate } from '../../shared/formats'
import { type InsuranceProfile, userProfile } from '../../shared/state'
import { genderList } from '../../shared/terms'
import type { QuotedProps } from '../quoted'
import type { Quoted } from '../routes'
import { saveCustomerDetails } from '../state'
import { useHomeQuoteFrame } from '../useHomeStep'

export default function HomeCustomerDetailsScreen({ route: { params } }: QuotedProps) {
  const frame = useHomeQuoteFrame(0.75, params.quoteId)
  return (
    <LoadedStep frame={frame} state={useRead(userProfile)}>
      {(profile) => <HomeCustomerForm frame={frame} quoted={params} profile={profile} />}
    </LoadedStep>
  )
}

function HomeCustomerForm({ frame, quoted, profile }: { frame: Frame; quoted: Quoted; profile: InsuranceProfile }) {
  const { t } = useTranslation()
  const w = useTexts('codes.insuranceOnboarding.customerDetails')
  const navigation = useNavigation()
  const { nationalityCode: code } = profile
  const today = toDate(useToday())
  const contact = contactOf(profile)
  const form = useForm(
    {
      ...contact,
      eid: formatEidNo(profile.eid ?? ''),
      eidExpiry: toDate(profile.eidExpiry),
      dob: toDate(profile.birthday),
      gender: genderOf(profile.gender),
      nationality: code ? { code, name: getCountryName(code) ?? code } : undefined,
    },
    {
      ...contactRules(contact),
      eid: emiratesIdRules,
      eidExpiry: filled,
      dob: filled,
      gender: filled,
      nationality: filled,
    },
    { keeps: CUSTOMER },
  )
  const { send, waiting } = useOrder(saveCustomerDetails, {
    onSuccess: () => navigation.navigate(ROUTE_INSURANCE_HOME_PAYMENT_SUMMARY, quoted),
    onLost: showRepeatable,
  })
  const next = form.submit(({ mobile, dob, eidExpiry, nationality, ...rest }) =>
    send({
      ...rest,
      quoteId: quoted.quoteId,
      mobile: formatMobileNum(mobile),
      dob: oicFormatDate(dob),
      eidExpiry: oicFormatDate(eidExpiry),
      nationality: nationality?.code,
    }),
  )
  return (
    <Step frame={frame} heading={w('heading')} intro={w('description')} onNext={next} loading={waiting}>
      <ContactFields text={form.text} longestName={40} />
      <TextField
        label={t('common.emiratesIdNumber')}
        format="emiratesId"
        editable={!profile.eid}
        {...form.text('eid')}
        onChangeText={(text) => form.set('eid', formatEidNo(text))}
      />
      <DateField label={w('eidExpiry')} minimumDate={today} {...form.choice('eidExpiry')} />
      <DateField label={t('common.dateOfBirth')} maximumDate={today} {...form.choice('dob')} />
      <SelectField label={w('gender')} options={genderList()} {...form.choice('gender')} />
      <CountryField label={w('nationality')} {...form.choice('nationality')} />
    </Step>
  )
}
