/*
 * Shows the agreement sentence of the business sign-up with three inline links: the privacy policy
 * and two separate agreements that share the title for terms of service. Page wraps PageLink so
 * that opening a link is tracked under that link's own event name, together with the URL.
 */
import { StyleSheet } from "react-native";
import { KelvoAnalytics } from "#/analytics/KelvoAnalytics";
import { settings } from "#/platform/build/configuration";
import { BodyText2 } from "#/ui/typography/Typography";
import { wrapped } from "#/ui/typography/wrapped";
import { PageLink } from "../../PageLink";

/** What somebody agrees to who creates an account. */
export const Terms = () => (
  <BodyText2 style={styles.text}>
    {"By creating an account, you agree to Kelvo's "}
    <Page title="PRIVACY POLICY" url={settings.PRIVACY_POLICY_URL} event="openPrivacy">
      Privacy Policy
    </Page>
    {" and its Terms of Service as laid out "}
    <Page
      title="TERMS OF SERVICE"
      url={settings.RECRUITING_AGREEMENT_URL}
      event="openRecruitingAgreementToS"
    >
      {"here "}
    </Page>
    {"and "}
    <Page
      title="TERMS OF SERVICE"
      url={settings.OPERATOR_AGREEMENT_URL}
      event="openOperatorAgreementToS"
    >
      {"here "}
    </Page>
  </BodyText2>
);

type PageProps = { title: string; url: string; event: string; children: string };

/**
 * `event` is split off for the tracking, and the rest goes on to PageLink unchanged. The line
 * height equals that of the surrounding text, so the links don't shift the lines.
 */
const Page = ({ event, ...link }: PageProps) => (
  <PageLink
    {...link}
    onOpen={(url) => KelvoAnalytics.track(event, { action: "onPress", scene: "signUpUser", url })}
    style={{ lineHeight: wrapped(20) }}
  />
);

const styles = StyleSheet.create({ text: { margin: 20, lineHeight: wrapped(20) } });
