import {LoadFailure} from '@/ui/feedback/LoadFailure'

type Props = {text?: string; onRetry: () => void}

/** Shown instead of a page whose code did not arrive, or that could not be rendered. */
export function PageFailure({text, onRetry}: Props) {
  return <LoadFailure title="Halaman gagal dimuat" text={text} onRetry={onRetry} />
}
