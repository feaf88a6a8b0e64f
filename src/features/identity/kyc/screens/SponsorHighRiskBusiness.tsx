import { IndustriesQuestion } from '../components/IndustriesQuestion'

const SponsorHighRiskBusiness = () => (
  <IndustriesQuestion step="sponsorBusiness" heading={'codes.kyc.sponsor.highRiskQuestion'} />
)

export default SponsorHighRiskBusiness
