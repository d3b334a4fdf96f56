namespace MapRoom.ContentCheck;

/// <summary>Does each unit sound in battle, with one attack for each level of its model?</summary>
public sealed class UnitsHaveTheirSounds : IContentCheck
{
    private static readonly string[] PlainNames =
    [
        "infantry_move", "artillery_step", "motorized_move", "tanks_move", "artillery_move", "aviation_move", "navy_move",
        "artillery_attack", "navy_attack", "aviation_attack", "aviation_explosion",
        "infantry_destroy", "tanks_destroy", "artillery_destroy", "aviation_destroy", "navy_destroy",
        "infantry_selected", "elite_infantry_selected", "motorized_selected", "tanks_selected",
        "field_artillery_selected", "rocket_artillery_selected", "bomber_selected", "fighter_selected",
        "submarine_selected", "destroyer_selected", "cruiser_selected", "battleship_selected",
    ];
    private static readonly string[] AttacksBySet = ["infantry_attack", "elite_infantry_attack", "motorized_attack", "tanks_attack"];

    public void Run(Pack pack, Faults faults)
    {
        var levels = pack.Get<UnitsParameters>("configs/units").unitLevelsStrengthMods.Length;
        var attacks = from attack in AttacksBySet
                      from set in Enum.GetValues<TroopsSetType>()
                      where set != TroopsSetType.None
                      from level in Enumerable.Range(0, levels)
                      select $"{attack}_{set.ToString().ToLowerInvariant()}{level}";
        faults.In("audio/sounds/groups/battle").Complete("sound", pack.Sounds("battle"), PlainNames.Concat(attacks));
    }
}
