import { View } from 'react-native'
import { Group, say } from '@/core/app/dev/Group'
import { ActionIcon } from '@/core/components/cards/ActionIcon'
import { Card, Info } from '@/core/components/older'
import { Base } from '@/core/components/cards/Base'
import { CallOutCard } from '@/core/components/cards/CallOutCard'
import { DetailsCard } from '@/core/components/cards/DetailsCard'
import { OutlinedCard } from '@/core/components/cards/OutlinedCard'
import { Tile } from '@/core/components/cards/Tile'
import { LocationIcon } from '@/core/components/icons/drawings'
import { Text } from '@/core/components/typography/Text'
import { Mapper } from '@/themes/individual/shared/palettes'

export default function CardsSection() {
  const press = () => undefined
  const text = <Text>{say('A card of the kit', 'بطاقة من المجموعة')}</Text>
  return (
    <View>
      <Group title="Card.Base">
        <Base onPress={press}>{text}</Base>
        <Base border>{text}</Base>
        <Base flat border>
          {text}
        </Base>
        <Base highlighted onPress={press}>
          {text}
        </Base>
        <Base disabled onPress={press}>
          {text}
        </Base>
      </Group>
      <Group title="OutlinedCard">
        <OutlinedCard row onPress={press}>
          <LocationIcon />
          {text}
        </OutlinedCard>
        <OutlinedCard head={text} control={<ActionIcon dismissable onPress={press} />}>
          {text}
        </OutlinedCard>
      </Group>
      <Group title="Card.Tile">
        {Object.keys(Mapper).map((type) => (
          <Tile
            key={type}
            type={type}
            subHeading={say('3 accounts', '3 حسابات')}
            heading="1,234,567.89"
            subText={say('Available balance', 'الرصيد المتاح')}
            heading1="12,500.00"
            subText1={say('Current balance', 'الرصيد الحالي')}
            pillText="AED"
            formattedLeftTitle
            formattedRightTitle
            onPress={press}
          />
        ))}
        <Tile type="Investment" heading="USD 12,345,678,901.50" formattedLeftTitle subHeading="1" />
        <Tile
          type="Insurance"
          subHeading={say('2 policies', 'وثيقتان')}
          subHeading1={say('Protect what you have', 'احمِ ما تملك')}
        />
      </Group>
      <Group title="CallOutCard">
        <CallOutCard
          title={say('Track your card', 'تتبع بطاقتك')}
          desc={say('It arrives tomorrow between 9 and 12', 'تصل غداً بين 9 و12')}
          leftIconProps={{ component: LocationIcon }}
          onPress={press}
        />
        <CallOutCard
          dismissable
          title={say('New: pay by phone', 'جديد: ادفع بهاتفك')}
          onPress={press}
          onDismiss={press}
        />
        <CallOutCard logo title={say('A message from your bank', 'رسالة من بنكك')} onPress={press} />
      </Group>
      <Group title="Card.InfoCard, Card.DetailsCard">
        <Card.InfoCard
          outlined
          lighter
          left={<Info.LabelValue greyLabel label={say('I have', 'لدي')} value="12,345" onPress={press} />}
          separator={<View style={{ width: 1, height: 40, backgroundColor: '#ddd' }} />}
          right={<Info.LabelValue greyLabel label={say('I owe', 'علي')} value="2,000" onPress={press} />}
        />
        <Card.InfoCard title={say('My money', 'أموالي')} left={text} />
        <DetailsCard header={<Text variant="subtitle3">{say('Savings account', 'حساب التوفير')}</Text>}>
          {text}
        </DetailsCard>
      </Group>
      <Group title="Card.CardWidget, ActionInfo, InsuranceCard">
        <Card.CardWidget
          summary={{ product: say('Accounts', 'الحسابات'), moreLabel: say('More', 'المزيد') }}
          products={[
            { id: 1, accountName: 'A' },
            { id: 2, accountName: 'B' },
            { id: 3, accountName: 'C' },
          ]}
          renderProductSummary={(product) => <Text variant="subtitle2">{product}</Text>}
          renderProductView={(_, name) => <Text>{name}</Text>}
          renderMoreView={(label) => <Text variant="buttonLink2">{label}</Text>}
        />
        <Card.ActionInfo title={say('Motor insurance', 'تأمين السيارة')} subtitle="2026" onCardClicked={press} />
        <Card.InsuranceCard title={say('Motor insurance', 'تأمين السيارة')} subtitle="2026" cardContent={text} />
      </Group>
    </View>
  )
}
