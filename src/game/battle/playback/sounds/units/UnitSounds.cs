using static MapRoom.World.TroopsUnitType;

namespace MapRoom.Playback;

/// <summary>The sound groups of one type of units; null where it has no such sound.</summary>
internal sealed record UnitSounds(string? Step, string? Moving, string? Attack, string Death, string Selected)
{
    private static readonly Dictionary<TroopsUnitType, UnitSounds> ByType = new()
    {
        [Infantry] = new("infantry_move", Moving: null, "infantry_attack", "infantry_destroy", "infantry_selected"),
        [EliteInfantry] = new("infantry_move", Moving: null, "elite_infantry_attack", "infantry_destroy", "elite_infantry_selected"),
        [Motorized] = new(Step: null, "motorized_move", "motorized_attack", "infantry_destroy", "motorized_selected"),
        [Tanks] = new(Step: null, "tanks_move", "tanks_attack", "tanks_destroy", "tanks_selected"),
        [FieldArtillery] = new("artillery_step", "artillery_move", "artillery_attack", "artillery_destroy", "field_artillery_selected"),
        [RocketArtillery] = new("artillery_step", "artillery_move", "artillery_attack", "artillery_destroy", "rocket_artillery_selected"),
        [Bomber] = new(Step: null, "aviation_move", Attack: null, "aviation_destroy", "bomber_selected"),
        [Fighter] = new(Step: null, "aviation_move", Attack: null, "aviation_destroy", "fighter_selected"),
        [Submarine] = new(Step: null, "navy_move", "navy_attack", "navy_destroy", "submarine_selected"),
        [Destroyer] = new(Step: null, "navy_move", "navy_attack", "navy_destroy", "destroyer_selected"),
        [Cruiser] = new(Step: null, "navy_move", "navy_attack", "navy_destroy", "cruiser_selected"),
        [Battleship] = new(Step: null, "navy_move", "navy_attack", "navy_destroy", "battleship_selected"),
    };

    public static UnitSounds Of(TroopsUnitType unitType) => ByType[unitType];

    /// <summary>Infantry and vehicles fire other weapons in each army and at each level.</summary>
    public static string? AttackOf(TroopsUnitType unitType, TroopsSetType setType, int unitLevel)
    {
        var attack = Of(unitType).Attack;
        if (unitType is not (Infantry or EliteInfantry or Motorized or Tanks))
            return attack;
        return setType == TroopsSetType.None ? null : $"{attack}_{setType.ToString().ToLowerInvariant()}{unitLevel.ToText()}";
    }
}
