import { startBank } from './server'

startBank({ port: Number(process.env.BANK_PORT ?? 4400) }).then(
  ({ url }) => console.log(`The sandbox bank is open at ${url}`),
  (error) => {
    console.error(error)
    process.exit(1)
  },
)
