import type { ReactElement } from 'react'
import { ListRow, PageHeading, Text } from '@/core/components'
import type { DrawingProps } from '@/core/components/icons/drawing'

type Props = {
  headTitle: string
  subTitle: string
  subHeadTitle: string
  tamsaSaverBenifitsVal: { icon: ReactElement<DrawingProps>; text: string; subText?: string }[]
}

/** Describes a product of the bundle and its benefits. */
export const ProductInfoCard = ({ headTitle, subTitle, subHeadTitle, tamsaSaverBenifitsVal }: Props) => (
  <>
    <PageHeading heading={headTitle} intro={subTitle} />
    <Text heighted>{subHeadTitle}</Text>
    {tamsaSaverBenifitsVal.map(({ icon, text, subText }) => (
      <ListRow key={text} icon={icon} title={text} text={subText} />
    ))}
  </>
)
