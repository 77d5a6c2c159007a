import {LoadFailure} from '@/ui/feedback/LoadFailure'

type Props = {text?: string; onRetry: () => void}

/** Stands in for a page whose code did not arrive, or that could not be drawn. */
export function PageFailure({text, onRetry}: Props) {
  return <LoadFailure title="Halaman gagal dimuat" text={text} onRetry={onRetry} />
}
