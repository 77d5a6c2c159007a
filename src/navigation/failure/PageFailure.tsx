import {LoadFailure} from '@/ui/feedback/LoadFailure'

/** Stands in for a page whose code did not arrive, or that could not be drawn. */
export function PageFailure({onRetry}: {onRetry: () => void}) {
  return (
    <LoadFailure
      title="Halaman gagal dimuat"
      text="Periksa koneksi internetmu, lalu coba lagi."
      onRetry={onRetry}
    />
  )
}
