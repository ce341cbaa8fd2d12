import { StyleSheet } from "react-native";
import { colors } from "#/domain/constants/colors";
import { BodyText1 } from "#/ui/typography/Typography";

type Props = { name: string; query?: string };

/** What was searched for stands out in the name. */
export function FoundName({ name, query = "" }: Props) {
  const start = query ? name.toLowerCase().indexOf(query.toLowerCase()) : -1;
  const end = start + query.length;
  // A name that is still to come keeps its line.
  if (start < 0) return <BodyText1 bold>{name || " "}</BodyText1>;
  return (
    <BodyText1 bold>
      {name.slice(0, start)}
      <BodyText1 bold style={styles.found}>
        {name.slice(start, end)}
      </BodyText1>
      {name.slice(end)}
    </BodyText1>
  );
}

const styles = StyleSheet.create({ found: { backgroundColor: colors.mint } });
