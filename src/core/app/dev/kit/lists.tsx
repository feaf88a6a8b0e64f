/*
 * Shows the list rows and their relatives group by group, with short, long and absent content, so
 * that wrapping, borders and alignment can be compared. The handlers lead to one piece of state,
 * printed at the top: a plain press writes a fixed word, while the swipe actions and the checked
 * list write a value of their own. The sample texts are made once per render and reused across
 * groups, so the same words can be seen in different rows. No data is loaded or changed by this
 * code.
 */
import { useState } from 'react'
import { View } from 'react-native'
import { Group, say } from '@/core/app/dev/Group'
import { Beneficiary, Info, List, ListRenderer, SectionHeader } from '@/core/components/older'
import { BankIcon, CardIcon, DeleteIcon, EditIcon, LocationIcon, SettingsIcon } from '@/core/components/icons/drawings'
import { Icon } from '@/core/components/icons/Icon'
import { Accordion } from '@/core/components/lists/Accordion'
import { ActionItem } from '@/core/components/lists/ActionItem'
import { BenefitRow } from '@/core/components/lists/BenefitRow'
import { BgImageCTAItem } from '@/core/components/lists/BgImageCTAItem'
import { CTAItem } from '@/core/components/lists/CTAItem'
import { CTAItemGrey } from '@/core/components/lists/CTAItemGrey'
import { CustomerCareRow } from '@/core/components/lists/CustomerCareRow'
import { Points } from '@/core/components/lists/Points'
import { SectionedActionList } from '@/core/components/lists/SectionedActionList'
import { SwipeActionItemOps, SwipeableRow } from '@/core/components/lists/SwipeableRow'
import { Text } from '@/core/components/typography/Text'

/**
 * A single element reused by many rows. React elements are immutable descriptions, so each place
 * that uses it still gets its own mounted icon.
 */
const bank = (
  <Icon chip>
    <BankIcon />
  </Icon>
)

/**
 * Shared by both swipeable rows. The ids must differ from one another, and operation tells an edit
 * from a deletion. The icons are filled white because they are drawn on the action's own color. A
 * row here only reports the action, and nothing is removed from the list.
 */
const swipeActions = [
  {
    id: '1',
    operation: SwipeActionItemOps.EDIT,
    color: '#ffab00',
    icon: <EditIcon width={24} height={24} fill="#fff" />,
  },
  {
    id: '2',
    operation: SwipeActionItemOps.DELETE,
    color: '#e25241',
    icon: <DeleteIcon width={24} height={24} fill="#fff" />,
  },
]

export default function ListsSection() {
  // Shows which handler ran last. It is handed directly to the swipeable rows as onAction, so the
  // first argument they report becomes the text. The checked list writes the code of the chosen
  // entry, such as "a", but its active prop is the constant "b" and does not follow the choice.
  const [last, setLast] = useState('')
  // Takes no arguments, so it fits handlers of different shapes. Passing setLast itself to an
  // onPress would put the event object into the state, and the Text above could not render that.
  // Pressing twice leaves the same word, so the second press changes nothing on screen.
  const press = () => setLast('pressed')
  // Made inside the component, so say is called again on each render, unlike the module-level
  // constants above, which hold no translated text.
  const savings = say('Savings account', 'حساب التوفير')
  // Already grouped with spaces and kept as a string, because the rows print it as it is; as a
  // number it would lose its grouping.
  const number = '1012 345 678 901'
  // Paired below with the amount 1,234,567,890.12 in one row, where title and amount compete for
  // the width. It is used again in a call-to-action row without a right side, where the text has
  // more room to itself.
  const long = say(
    'A very long name of an account that has to wrap somewhere',
    'اسم طويل جداً لحساب لا بد أن ينتقل إلى السطر التالي',
  )
  // Groups of rows have no gap, so borders and separators meet as they would in a real list. The
  // sectioned list has its own scrolling turned off, leaving it to lie at full length in this
  // column. Some components are given next to nothing, such as the first CTAItem, the last
  // Beneficiary and the loading LabelValue, to show how they look without content. In the inline
  // SVG the colors are written with %23, because a bare # would begin the fragment of the data URI
  // and cut the picture off.
  return (
    <View>
      <Text variant="caption2">{last}</Text>
      <Group gap={0} title="ActionItem">
        <ActionItem left={bank} middleText={savings} descText={number} rightText="12,345.67" onSelect={press} />
        <ActionItem borderBottom middleText={savings} descText={number} onSelect={press} />
        <ActionItem
          border
          left={bank}
          middleText={long}
          descText={number}
          rightText="1,234,567,890.12"
          onSelect={press}
        />
        <ActionItem reverseGrey middleText="IBAN" descText="AE07 0331 2345 6789 0123 456" />
        <ActionItem disabled left={bank} middleText={savings} descText={number} onSelect={press} />
        <ActionItem fullBorder paddingHorizontal marginVertical={8} middleText={savings} onSelect={press} />
        <ActionItem selected select paddingHorizontal marginVertical={8} middleText={savings} onSelect={press} />
        <ActionItem dashed fullBorder paddingHorizontal marginVertical={8} middleText={savings} onSelect={press} />
        <ActionItem shadow curved paddingHorizontal left={bank} middleText={savings} onSelect={press} />
      </Group>
      <Group gap={0} title="SwipeableRow">
        <SwipeableRow about="SEWA" actions={swipeActions} onAction={setLast}>
          <ActionItem left={bank} middleText="SEWA" descText={number} onSelect={press} />
        </SwipeableRow>
        <SwipeableRow about="Salik" actions={swipeActions} onAction={setLast}>
          <ActionItem left={bank} middleText="Salik" descText={number} onSelect={press} />
        </SwipeableRow>
      </Group>
      <Group gap={0} title="Checked">
        <List.Checked
          active="b"
          data={[
            { code: 'a', label: say('Every week', 'كل أسبوع') },
            { code: 'b', label: say('Every month', 'كل شهر') },
            { code: 'c', label: say('Every year', 'كل سنة') },
          ]}
          onSelection={({ code }) => setLast(code)}
        />
      </Group>
      <Group gap={0} title="SectionedActionList">
        <SectionedActionList
          scrollEnabled={false}
          data={[
            { title: say('Today', 'اليوم'), data: ['Noon Market', 'Carrot & Co'] },
            { title: say('Yesterday', 'أمس'), data: ['Metro card'] },
          ]}
          renderSectionHeader={({ section: { title } }) => (
            <List.SectionedActionListHeader>{title}</List.SectionedActionListHeader>
          )}
          renderItem={({ item }) => <ActionItem left={bank} middleText={item} rightText="-45.00" onSelect={press} />}
        />
      </Group>
      <Group gap={0} title="ActionListUI, InfoActionListUI">
        <List.ActionListUI
          actions={[
            {
              actionLabel: say('Block the card', 'إيقاف البطاقة'),
              desc: say('For a while or for good', 'مؤقتاً أو نهائياً'),
            },
            { icon: <SettingsIcon />, actionLabel: say('Limits', 'الحدود') },
          ]}
          onSelect={press}
        />
        <List.InfoActionListUI
          actions={[
            { beneficiary: 'Layla Haddad', currency: 'AED', amount: '1,250.00' },
            { beneficiary: 'Abdulrahman Al Mansoori Trading', currency: 'AED', amount: '1,234,567,890.00' },
          ]}
          onSelect={press}
        />
      </Group>
      <Group gap={0} title="CTAItem">
        <View style={{ gap: 16 }}>
          <CTAItem onSelect={press} />
          <CTAItem
            text={say('Open a savings account', 'افتح حساب توفير')}
            subText={say('It takes two minutes', 'في دقيقتين فقط')}
            onSelect={press}
          />
          <CTAItem noRight shadow="spread" text={long} icon={<CardIcon />} onSelect={press} />
          <Accordion
            left={<LocationIcon />}
            middle={<Text variant="subtitle3">{say('Where is my card?', 'أين بطاقتي؟')}</Text>}
          >
            <Text>{say('On its way to you.', 'في طريقها إليك.')}</Text>
          </Accordion>
        </View>
      </Group>
      <Group gap={0} title="Info rows">
        <CTAItemGrey
          leftIcon={bank}
          middleText={say('1 USD = 3.67 AED', '1 USD = 3.67 AED')}
          descText={say('The rate holds for 30 minutes', 'السعر ساري لمدة 30 دقيقة')}
          onSelect={press}
        />
        <CustomerCareRow />
      </Group>
      <Group gap={0} title="BgImageCTAItem, SectionHeader">
        <BgImageCTAItem title={say('New', 'جديد')} subTitle={say('Gold account', 'حساب الذهب')} onPress={press} />
        <BgImageCTAItem
          imageInfo="data:image/svg+xml,<svg xmlns='http://www.w3.org/2000/svg' viewBox='0 0 342 72'><rect width='342' height='72' fill='%23433F3B'/><circle cx='40' cy='36' r='50' fill='%23A8A39E'/></svg>"
          title={say('New', 'جديد')}
          subTitle={say('Gold account', 'حساب الذهب')}
          onPress={press}
        />
        <SectionHeader
          underlined
          leftText={say('My accounts', 'حساباتي')}
          rightText={say('See all', 'عرض الكل')}
          onPress={press}
        />
      </Group>
      <Group gap={0} title="Beneficiary">
        <Beneficiary
          data={{
            nickname: 'Layla Haddad',
            accountNumber: 'AE070331234567890123456',
            bankCountryISO: 'AE',
            bankName: 'Velmora',
          }}
          onSelect={press}
        />
        <Beneficiary
          data={{ nickname: 'Omar Nasser', accountNumber: '1234567890', bankName: 'Lakeside Bank' }}
          onSelect={press}
        />
        <Beneficiary />
      </Group>
      <Group gap={0} title="Info">
        <View style={{ flexDirection: 'row' }}>
          <Info.LabelValue greyLabel label={say('I have', 'لدي')} value="AED 12,345" onPress={press} />
          <Info.LabelValue valueFirst label={say('I owe', 'علي')} value="AED 2,000" onPress={press} />
          <Info.LabelValue loading onPress={press} />
        </View>
        <View style={{ flexDirection: 'row', gap: 8 }}>
          <Info.Chip selected index={0} leftText={say('All', 'الكل')} onPress={press} />
          <Info.Chip index={1} leftText={say('Cards', 'البطاقات')} rightText="3" onPress={press} />
        </View>
        <Info.TextWithAction leftText={say('Total balance', 'إجمالي الرصيد')} onPress={press} />
      </Group>
      <Group title="BenefitRow, Points, ListRenderer">
        <BenefitRow title={say('No fees', 'بلا رسوم')} text={say('For the first year', 'للسنة الأولى')} />
        <Points lines={[say('Your Emirates ID', 'هويتك الإماراتية'), say('A salary letter', 'شهادة راتب')]} />
        <ListRenderer data={['AED', 'USD']} renderItem={({ item }) => <ActionItem middleText={item} />} />
      </Group>
    </View>
  )
}
