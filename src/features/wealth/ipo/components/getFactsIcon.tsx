import {
  BoltIcon,
  BriefcaseIcon,
  CertificateIcon,
  CheckIcon,
  DropletIcon,
  GlobeIcon,
  LightbulbIcon,
  SignalIcon,
  SparklesIcon,
  StarIcon,
  WheatIcon,
} from '@/core/components/icons/drawings'

/** The content system refers to them by their position, starting at 1. */
const FACT_ICONS = Object.values({
  RenewableEnergyWaterPower: <DropletIcon />,
  EcologyGlobeHand: <GlobeIcon />,
  RenewableEnergyCharging: <BoltIcon />,
  RenewableEnergySolarPanel: <LightbulbIcon />,
  GamingRibbon100: <CertificateIcon />,
  AwardMedal: <StarIcon />,
  EcologyPlantDeal: <WheatIcon />,
  Satellite: <SignalIcon />,
  AcCool: <SparklesIcon />,
  BusinessDealCash2: <BriefcaseIcon />,
})

export const getFactsIcon = (number = 0) => FACT_ICONS[number - 1] ?? <CheckIcon />
