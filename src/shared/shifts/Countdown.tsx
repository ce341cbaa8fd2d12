import { StyleSheet, Text } from "react-native";

type Props = {
  /** Hours and minutes like "05:07", or a number of days. */
  text: string;
  color: string;
};

/** "5H 7M", or "3 DAYS". */
export function Countdown({ text, color }: Props) {
  const [hours, minutes] = text.split(":").map(Number);
  if (minutes === undefined) return <Text style={[styles.number, { color }]}>{text}</Text>;
  return (
    <Text style={[styles.number, { color }]}>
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
