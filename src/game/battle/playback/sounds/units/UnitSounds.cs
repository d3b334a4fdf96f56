using static MapRoom.World.TroopsUnitType;

namespace MapRoom.Playback;

/// <summary>The sound groups of one type of units; null where it has no such sound.</summary>
internal sealed record UnitSounds(string? step, string? moving, string? attack, string death, string selected)
{
    private static readonly Dictionary<TroopsUnitType, UnitSounds> ByType = new()
    {
        [Infantry] = new("infantry_move", moving: null, "infantry_attack", "infantry_destroy", "infantry_selected"),
        [EliteInfantry] = new("infantry_move", moving: null, "elite_infantry_attack", "infantry_destroy", "elite_infantry_selected"),
        [Motorized] = new(step: null, "motorized_move", "motorized_attack", "infantry_destroy", "motorized_selected"),
        [Tanks] = new(step: null, "tanks_move", "tanks_attack", "tanks_destroy", "tanks_selected"),
        [FieldArtillery] = new("artillery_step", "artillery_move", "artillery_attack", "artillery_destroy", "field_artillery_selected"),
        [RocketArtillery] = new("artillery_step", "artillery_move", "artillery_attack", "artillery_destroy", "rocket_artillery_selected"),
        [Bomber] = new(step: null, "aviation_move", attack: null, "aviation_destroy", "bomber_selected"),
        [Fighter] = new(step: null, "aviation_move", attack: null, "aviation_destroy", "fighter_selected"),
        [Submarine] = new(step: null, "navy_move", "navy_attack", "navy_destroy", "submarine_selected"),
        [Destroyer] = new(step: null, "navy_move", "navy_attack", "navy_destroy", "destroyer_selected"),
        [Cruiser] = new(step: null, "navy_move", "navy_attack", "navy_destroy", "cruiser_selected"),
        [Battleship] = new(step: null, "navy_move", "navy_attack", "navy_destroy", "battleship_selected"),
    };

    public static UnitSounds Of(TroopsUnitType unitType) => ByType[unitType];

    /// <summary>Infantry and vehicles fire other weapons in each army and at each level.</summary>
    public static string? AttackOf(TroopsUnitType unitType, TroopsSetType setType, int unitLevel)
    {
        var attack = Of(unitType).attack;
        if (unitType is not (Infantry or EliteInfantry or Motorized or Tanks))
            return attack;
        return setType == TroopsSetType.None ? null : $"{attack}_{setType.ToString().ToLowerInvariant()}{unitLevel.ToText()}";
    }
}
