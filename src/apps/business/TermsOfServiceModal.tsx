import { BusinessActions } from "#/state/business/actions";
import { useAppDispatch } from "#/state/hooks";
import { TermsWindow } from "../home/TermsWindow";

type Props = { organizationId: number; onRequestClose: () => void };

/** Asks the user of a business to accept the terms that have changed since they last did. */
export function TermsOfServiceModal({ organizationId, onRequestClose }: Props) {
  const dispatch = useAppDispatch();
  return (
    <TermsWindow
      load={() => dispatch(BusinessActions.getOrgTerms())}
      urlOf={({ s3Url }) => s3Url}
      accept={() => dispatch(BusinessActions.acceptTermsOfService(organizationId))}
      onRequestClose={onRequestClose}
    />
  );
}
