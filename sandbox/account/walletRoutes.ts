import {createArea} from '../frame/area.ts'
import {ok} from '../frame/envelope.ts'
import {withThousands} from '../frame/formats.ts'
import {requireMember} from '../frame/session.ts'

export const walletRoutes = createArea()

walletRoutes.get('/member', c => {
  const {wallet} = requireMember(c)
  return ok(c, {
    saldo: wallet.balance,
    saldo_text: withThousands(wallet.balance),
    point: wallet.points,
    point_text: withThousands(wallet.points),
    topup_stat: '1',
    withdraw_text: withThousands(wallet.pendingWithdrawal),
    transaksi_selesai: String(wallet.finishedOrders),
    jumlah_transaksi: String(wallet.totalSpent),
  })
})
