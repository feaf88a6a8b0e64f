import type { ReactElement } from 'react'
import { useDispatch } from 'react-redux'
import { errorFloatingMessage, Icon, Page, RoundBadge, rules, Text, TextField, useForm } from '@/core/components'
import type { DrawingProps } from '@/core/components/icons/drawing'
import { MailIcon, SmartphoneIcon, UserPlusIcon } from '@/core/components/icons/drawings'
import { selectContactPhone } from '@/core/contacts/selectContactPhone'
import { textsIn } from '@/core/i18n/texts'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_REFERRAL_AND_EARN_CONGRATULATIONS,
  ROUTE_REFERRAL_AND_EARN_ERROR,
  ROUTE_REFERRAL_AND_EARN_VIEW_REFERRALS,
} from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { useOrder } from '@/core/state/useOrder'
import { readableOn } from '@/core/theme/readableOn'
import { useTheme } from '@/core/theme/theme'
import { RegEx } from '@/core/utils/validators'
import { RewardsFeatureTile } from '../../shared/tiles'
import { initialsOf } from '../referrals'
import { addNewRefer } from '../state'

const referralText = textsIn('codes.oza.referral')

const PREFIX = '+971'

const fieldIcon = (drawing: ReactElement<DrawingProps>) => <Icon themeVariant="neutral.BlueishGray">{drawing}</Icon>

export default function NewReferralScreen({ navigation }: ScreenProps) {
  const dispatch = useDispatch()
  const wrong = textsIn('codes.oza.referral.refer_new.error')
  const label = textsIn('codes.oza.referral.refer_new.place_holder')
  const form = useForm(
    { name: '', mobileNo: '', email: '' },
    {
      name: [rules.required(wrong('name')), rules.minLength(3, wrong('name'))],
      mobileNo: [rules.required(wrong('mobile')), rules.matches(new RegExp(RegEx.UAE_MOBILE_NUMBER), wrong('mobile'))],
      email: [rules.required(wrong('email')), rules.matches(new RegExp(RegEx.EMAIL), wrong('email'))],
    },
    { keeps: false },
  )
  const { send, waiting } = useOrder(addNewRefer, {
    onSuccess: (_, { name }) => finishJourney(ROUTE_REFERRAL_AND_EARN_CONGRATULATIONS, { name }),
    onError: ({ errorCode }) => navigation.navigate(ROUTE_REFERRAL_AND_EARN_ERROR, { errorCode: errorCode ?? '' }),
    lost: { navTo: ROUTE_REFERRAL_AND_EARN_VIEW_REFERRALS, btnText: referralText('home.refer') },
  })

  const takeContact = async () => {
    const picked = await selectContactPhone()
    if (!picked) return
    const { number } = picked.selectedPhone
    const isLocal = new RegExp(RegEx.UAE_NUMBER).test(number)
    form.set('name', picked.contact.name)
    form.set('email', picked.contact.email ?? '')
    form.set('mobileNo', isLocal ? number.slice(-9) : '')
    if (!isLocal) errorFloatingMessage(dispatch, wrong('contact'))
  }
  const refer = form.submit(({ name, mobileNo, email }) =>
    send({ name: name.trim(), mobileNo: `${PREFIX}${mobileNo}`, email }),
  )

  return (
    <Page
      title={referralText('refer_new.header')}
      intro={referralText('refer_new.intro')}
      action={{ label: referralText('refer_new.button'), onPress: refer, loading: waiting }}
    >
      <GetMobileContacts name={form.values.name.trim()} onSelect={takeContact} />
      <TextField label={label('name')} maxLength={60} {...form.text('name')} />
      <TextField
        label={label('mobile')}
        leftIcon={fieldIcon(<SmartphoneIcon />)}
        prefix={PREFIX}
        keyboardType="phone-pad"
        maxLength={9}
        {...form.text('mobileNo')}
      />
      <TextField
        label={label('email')}
        leftIcon={fieldIcon(<MailIcon />)}
        keyboardType="email-address"
        {...form.text('email')}
      />
    </Page>
  )
}

function GetMobileContacts({ name, onSelect }: { name: string; onSelect: () => void }) {
  const ground = useTheme().get('accent')
  const ink = readableOn(ground)
  const prompt = referralText('refer_new.get_contacts')
  return (
    <RewardsFeatureTile
      image={
        <RoundBadge color={ground}>
          {name ? (
            <Text bold color={ink}>
              {initialsOf(name)}
            </Text>
          ) : (
            <Icon colour={ink}>
              <UserPlusIcon />
            </Icon>
          )}
        </RoundBadge>
      }
      title={name || prompt}
      desc={name && prompt}
      onSelect={onSelect}
    />
  )
}
