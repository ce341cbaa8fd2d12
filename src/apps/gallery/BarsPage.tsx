/*
 * Shows the navigation bar, the tab view and the tab bar with sample content, so that their looks
 * and presses can be tried. The page holds the chosen tab and index itself and passes them back
 * down, as the bars take what is shown from their props.
 */
import { useState } from "react";
import { Text, View } from "react-native";
import { colors } from "#/domain/constants/colors";
import { KelvoTabView } from "#/ui/bars/KelvoTabView";
import { PresentedNavigationBar } from "#/ui/bars/PresentedNavigationBar";
import { TabBar, type TabLooks } from "#/ui/bars/TabBar";
import { BodyText1, Caption } from "#/ui/typography/Typography";
import { Sample, Samples } from "./Samples";

/**
 * The index state counts into this list, and pulsingTab names a key from it: "second" is EARNINGS,
 * at index 1.
 */
const routes = [
  { key: "first", title: "ABOUT" },
  { key: "second", title: "EARNINGS" },
  { key: "third", title: "PAST" },
];

/**
 * The order of the keys is the order of the tabs, since the bar gets them from Object.keys. A key
 * may differ from its label: Hiring shows as JOBS.
 */
const tabs: TabLooks = {
  Profile: { icon: "profile", label: "ME" },
  Inbox: { icon: "inbox", label: "INBOX" },
  Hiring: { icon: "jobs", label: "JOBS" },
};

export function BarsPage() {
  // Must be a key of tabs, which is also what a press is expected to hand to setTab.
  const [tab, setTab] = useState("Profile");
  const [index, setIndex] = useState(0);
  // Names the last navigation bar button that was pressed: back, close or right.
  const [pressed, setPressed] = useState("");
  return (
    <Samples>
      <Text>{pressed}</Text>
      <Sample name="PresentedNavigationBar">
        <PresentedNavigationBar
          title="Edit profile"
          showBack
          onPressLeft={() => setPressed("back")}
        />
        <PresentedNavigationBar
          title="Add job"
          showClose
          onPressLeft={() => setPressed("close")}
          rightView="Save"
          onPressRight={() => setPressed("right")}
        />
        <PresentedNavigationBar
          customView={<BodyText1 style={{ textAlign: "center" }}>A custom view</BodyText1>}
          leftView={<Caption>Left</Caption>}
        />
        <PresentedNavigationBar
          title="White icons"
          showBack
          leftIconColor="white"
          style={{ backgroundColor: colors.acai }}
          textStyle={{ color: "white" }}
        />
      </Sample>
      <Sample name="KelvoTabView">
        <KelvoTabView
          routes={routes}
          index={index}
          onIndexChange={setIndex}
          height={200}
          pulsingTab="second"
          renderScene={({ title }) => (
            <View style={{ flex: 1, backgroundColor: colors.lavender }}>
              <BodyText1>{title}</BodyText1>
            </View>
          )}
        />
      </Sample>
      <Sample name="TabBar">
        <TabBar
          tabs={Object.keys(tabs)}
          shown={tab}
          onPress={setTab}
          looks={tabs}
          dots={{ inbox: true }}
        />
      </Sample>
    </Samples>
  );
}
