import { StyleSheet, Text } from "react-native";

type Props = {
  /** Hours and minutes like "05:07", or a number of days. */
  text: string;
  color: string;
};

/** "5H 7M", or "3 DAYS". */
export function Countdown({ text, color }: Props) {
  const [hours, minutes] = text.split(":").map(Number);
  // The figures are large already.
  const look = { maxFontSizeMultiplier: 1.5, style: [styles.number, { color }] };
  if (minutes === undefined) return <Text {...look}>{text}</Text>;
  return (
    <Text {...look}>
      {hours ? (
        <>
          {hours}
          <Text style={styles.unit}>{"H "}</Text>
        </>
      ) : null}
      {minutes}
      <Text style={styles.unit}>M</Text>
    </Text>
  );
}

const styles = StyleSheet.create({
  number: { flexShrink: 0, fontFamily: "BebasNeueRegular", fontSize: 30 },
  unit: { fontSize: 12 },
});
