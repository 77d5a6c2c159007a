import {useState} from 'react'

import {aProfileData} from '@/core/member/cells'
import {useCellValue} from '@/core/state/useCell'
import {MyStoreScreen} from '@/features/seller-store/dashboard/screens'
import {AwaitProfile} from '@/shared/store/AwaitProfile'

import {lazyScreen} from '../table/lazyScreen'
import type {RouteTable} from '../table/routeTable'
import {StandInPage} from '../table/StandInPage'
import {TableStack} from '../table/TableStack'

const storeRoutes = {
  'My Store': {title: 'Toko Saya', header: 'none', screen: MyStoreScreen},

  // Registering a store
  Verification: {
    title: 'Verifikasi',
    header: 'none',
    screen: lazyScreen(() => import('./RegisterStoreNavigator'), 'RegisterStoreNavigator'),
  },
  Bank: {
    screen: lazyScreen(() => import('@/features/seller-store/registration/screens'), 'BankScreen'),
  },
} satisfies RouteTable

/**
 * The member's own store. Load this file with `lazyScreen`, so that the dashboard's code is loaded
 * only when the store is opened.
 */
export function StoreNavigator() {
  const profile = useCellValue(aProfileData)
  if (profile) return <StoreStack hasStore={Boolean(profile.store_id)} />

  return (
    <StandInPage>
      <AwaitProfile />
    </StandInPage>
  )
}

function StoreStack({hasStore}: {hasStore: boolean}) {
  // Chosen only once: registering a store changes `hasStore`, but the last page of the registration
  // has to stay on screen.
  const [firstRoute] = useState(hasStore ? ('My Store' as const) : ('Verification' as const))
  return <TableStack routes={storeRoutes} initialRouteName={firstRoute} />
}
