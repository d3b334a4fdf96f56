namespace MapRoom.ContentCheck;

/// <summary>Is each war between two alliances of the list, once, and each truce between countries at war?</summary>
public sealed class WarsAndTrucesFit : IContentCheck
{
    public void Run(Pack pack, Faults faults)
    {
        foreach (var scenario in pack.Scenarios)
        {
            var address = $"configs/relations/{scenario.Key}";
            Check(pack.Get<StartCountriesRelationsConfig>(address), faults.In(address));
        }
    }

    private static void Check(StartCountriesRelationsConfig relations, Faults faults)
    {
        var wars = relations.wars.Select(war => Order(war.alliace1Index, war.alliace2Index)).ToArray();
        faults.Once("war", wars);
        foreach (var (first, second) in wars)
            faults.Expect(first >= 0 && first < second && second < relations.alliances.Count,
                $"the war ({first}, {second}) is not between two of the {relations.alliances.Count} alliances");
        foreach (var truce in relations.truces)
        {
            var sides = Order(AllianceOf(truce.country1Id, relations), AllianceOf(truce.country2Id, relations));
            faults.Expect(truce.turns > 0 && wars.Contains(sides),
                $"the truce of {truce.country1Id} and {truce.country2Id} needs a war and 1 turn or more");
        }
    }

    private static int AllianceOf(int country, StartCountriesRelationsConfig relations) =>
        relations.alliances.Index().FirstOrDefault(alliance => alliance.Item.participants.Contains(country), (-1, null!)).Index;

    private static (int, int) Order(int one, int other) => (Math.Min(one, other), Math.Max(one, other));
}
