import { Trouble } from '../trouble/trouble';

type LoadFailedProps = { title: string; onTryAgain: () => void };

/** Takes the place of what the backend did not answer. */
export function LoadFailed(props: LoadFailedProps) {
  return (
    <Trouble
      {...props}
      isPartOfPage
      icon="no_connection"
      text="Der skete desværre en fejl. Prøv igen om lidt."
    />
  );
}
