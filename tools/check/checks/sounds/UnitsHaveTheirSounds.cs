namespace MapRoom.ContentCheck;

/// <summary>Does each unit sound in battle, with an attack of its own for each of its figures?</summary>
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
        const string address = "audio/sounds/groups/battle";
        var attacks = AttacksOf(pack).ToHashSet();
        faults.In(address).Complete("sound", pack.Sounds("battle"), PlainNames.Concat(attacks));
        var weapons = pack.Get<SoundBank>(address).groups.Where(sound => attacks.Contains(sound.group));
        faults.In(address).Once("weapon's file", weapons.SelectMany(sound => sound.files));
    }

    /// <summary>The attacks of each army, whose names the game puts together: one for each figure of a type.</summary>
    internal static IEnumerable<string> AttacksOf(Pack pack)
    {
        var figures = pack.Get<UnitsBattleViewIconsConfig>("models/units").sets.Values.SelectMany(types => types.Values);
        return from attack in AttacksBySet
               from set in Enum.GetValues<TroopsSetType>()
               where set != TroopsSetType.None
               from level in Enumerable.Range(0, figures.Max(levels => levels.Length))
               select $"{attack}_{set.ToString().ToLowerInvariant()}{level}";
    }
}
