/*
 * Checks the level tables of the units first, then each unit's move points, strength and range.
 * Faults are yielded one by one, so a unit with several of them is reported for each.
 */
using MapRoom.World;

namespace MapRoom.ContentCheck;

/// <summary>Can every unit move, win and reach what it is made for?</summary>
public sealed class UnitNumbersMakeSense : IQuestion
{
    private const string File = "configs/units.json";
    private const int MostMovePoints = 2;
    /// <summary>
    /// Range must be above 0 for these types and not for others, so both a bomber with 0 and a tank
    /// with 1 are reported.
    /// </summary>
    private static readonly TroopsUnitType[] Shooters = [TroopsUnitType.FieldArtillery, TroopsUnitType.RocketArtillery, TroopsUnitType.Bomber, TroopsUnitType.Fighter];

    public IEnumerable<string> FindFaults(Pack pack)
    {
        var config = pack.Get<UnitsParameters>("configs/units");
        // The pattern [0, ..] needs a first entry of 0, so an empty table fails too. Tables of
        // three and four levels fail by their lengths.
        if (config.unitLevelsStrengthMods.Length != config.unitLevelsExpMods.Length || config.unitLevelsStrengthMods is not [0, ..] || config.unitLevelsExpMods is not [0, ..])
            yield return $"{File}: unitLevelsStrengthMods and unitLevelsExpMods need one entry for each level, the first one 0";
        foreach (var unit in config.units)
        {
            if (unit.movePoints is < 1 or > MostMovePoints)
                yield return $"{File}: {unit.unitType}.movePoints is {unit.movePoints}, expected 1 or {MostMovePoints}, or computer players never bring it up";
            if (unit.strengthFactor <= 0)
                yield return $"{File}: {unit.unitType}.strengthFactor is {unit.strengthFactor}, expected more than 0";
            if (unit.range > 0 != Shooters.Contains(unit.unitType))
                yield return $"{File}: {unit.unitType}.range is {unit.range}; only artillery and aircraft strike from afar";
        }
    }
}
