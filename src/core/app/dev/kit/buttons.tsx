import { View } from 'react-native'
import { say } from '@/core/app/dev/Group'
import { AmountChip } from '@/core/components/amounts/AmountChip'
import { Button } from '@/core/components/buttons/Button'
import { PrimaryButton } from '@/core/components/buttons/PrimaryButton'
import { PlusIcon } from '@/core/components/icons/drawings'
import { Link } from '@/core/components/links/Link'
import { UnderlinedLinkButton } from '@/core/components/older'

export default function ButtonsSection() {
  const press = () => undefined
  const go = say('Continue', 'متابعة')
  const cancel = say('Cancel', 'إلغاء')
  return (
    <View style={{ gap: 16 }}>
      <Button primary onPress={press}>
        {go}
      </Button>
      <Button transparent onPress={press}>
        {cancel}
      </Button>
      <Button link onPress={press}>
        {say('Not now', 'ليس الآن')}
      </Button>
      <Button disabled>{go}</Button>
      <Button disabled transparent>
        {cancel}
      </Button>
      <Button loading>{go}</Button>
      <Button isRounded icon={<PlusIcon />} onPress={press}>
        {say('Add a beneficiary', 'إضافة مستفيد')}
      </Button>
      <Button size="xs" onPress={press}>
        {say('Small', 'صغير')}
      </Button>
      <PrimaryButton label={go} onPress={press} />
      <Link text={say('Forgot your password?', 'هل نسيت كلمة المرور؟')} onPress={press} />
      <Link center text={say('Terms and conditions', 'الشروط والأحكام')} variant="buttonLink3" onPress={press} />
      <UnderlinedLinkButton label={say('Read more', 'اقرأ المزيد')} onPress={press} />
      <AmountChip amount={1250} alignSelf="center" />
    </View>
  )
}
