/*
 * Checks the wars and truces in each scenario's file of relations. Wars name alliances by their
 * index in the list, truces name countries, so the countries of a truce are first turned into
 * alliance indexes and then sought among the wars.
 */
using MapRoom.Diplomacy;

namespace MapRoom.ContentCheck;

/// <summary>Is each war between two alliances of the list, once, and each truce between countries at war?</summary>
public sealed class WarsAndTrucesFit : IQuestion
{
    public IEnumerable<string> FindFaults(Pack pack) =>
        from scenario in pack.Scenarios
        let address = $"configs/relations/{scenario.Id.ToLowerInvariant()}"
        from fault in FindFaults(pack.Get<StartCountriesRelationsConfig>(address), $"{address}.json")
        select fault;

    private static IEnumerable<string> FindFaults(StartCountriesRelationsConfig relations, string file)
    {
        // The smaller index goes first, so wars 2–0 and 0–2 count as one. It also lets the range
        // test look at one end each: with 3 alliances, war 3–0 becomes (0, 3) and fails as 3 is
        // not below 3.
        var wars = relations.wars.Select(war => (Math.Min(war.alliace1Index, war.alliace2Index), Math.Max(war.alliace1Index, war.alliace2Index))).ToArray();
        // Gives the first alliance with the country, or -1 if none has it. The result is not
        // sorted as wars are, so the truce check tries both orders.
        int AllianceOf(int country) => relations.alliances.ToList().FindIndex(alliance => alliance.participants.Contains(country));
        return
        [
            .. Find.Repeated("the war", wars, file),
            .. from war in wars where war.Item1 < 0 || war.Item1 == war.Item2 || war.Item2 >= relations.alliances.Count select $"{file}: the war {war} is not between two of the {relations.alliances.Count} alliances",
            .. from truce in relations.truces
               let sides = (AllianceOf(truce.country1Id), AllianceOf(truce.country2Id))
               where truce.turns < 1 || !(wars.Contains(sides) || wars.Contains((sides.Item2, sides.Item1)))
               select $"{file}: the truce of {truce.country1Id} and {truce.country2Id} needs a war and 1 turn or more",
        ];
    }
}
