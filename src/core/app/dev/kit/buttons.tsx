import { View } from 'react-native'
import { Button } from '@/core/components/buttons/Button'
import { PlusIcon } from '@/core/components/icons/drawings'
import { Link } from '@/core/components/links/Link'

export default function ButtonsSection() {
  const press = () => undefined
  return (
    <View style={{ gap: 16 }}>
      <Button primary onPress={press}>
        Continue
      </Button>
      <Button transparent onPress={press}>
        Cancel
      </Button>
      <Button link onPress={press}>
        Not now
      </Button>
      <Button disabled>Continue</Button>
      <Button disabled transparent>
        Cancel
      </Button>
      <Button loading>Continue</Button>
      <Button isRounded icon={<PlusIcon />} onPress={press}>
        Add a beneficiary
      </Button>
      <Button size="xs" onPress={press}>
        Small
      </Button>
      <Link text="Forgot your password?" onPress={press} />
      <Link center text="Terms and conditions" variant="buttonLink3" onPress={press} />
    </View>
  )
}
