namespace MapRoom.ContentCheck;

/// <summary>Can every unit move, win and reach what it is made for?</summary>
public sealed class UnitNumbersMakeSense : IContentCheck
{
    private const string Address = "configs/units";
    private const int MaxMovePoints = 2;
    private static readonly TroopsUnitType[] Shooters =
        [TroopsUnitType.FieldArtillery, TroopsUnitType.RocketArtillery, TroopsUnitType.Bomber, TroopsUnitType.Fighter];

    public void Run(Pack pack, Faults faults)
    {
        var config = pack.Get<UnitsParameters>(Address);
        var strength = config.unitLevelsStrengthMods;
        var experience = config.unitLevelsExpMods;
        faults.In(Address).Expect(strength is [0, ..] && experience is [0, ..] && strength.Length == experience.Length,
            "unitLevelsStrengthMods and unitLevelsExpMods need one entry for each level, the first one 0");
        foreach (var unit in config.units)
            Check(unit, faults.In(Address).At($"{unit.unitType}"));
    }

    private static void Check(UnitTypeSettings unit, Faults faults)
    {
        faults.Expect(unit.movePoints is > 0 and <= MaxMovePoints,
            $"movePoints must be 1 or {MaxMovePoints}, or computer players never bring it up");
        faults.Expect(unit.strengthFactor > 0, "strengthFactor must be more than 0");
        faults.Expect(unit.range > 0 == Shooters.Contains(unit.unitType),
            $"range is {unit.range}; only artillery and aircraft strike from afar");
    }
}
