namespace MapRoom.Diplomacy;

public static class RelationIcons
{
    /// <summary>A country has no relation to itself; the star stands for that.</summary>
    public static void ShowRelation(this Picture icon, CountriesRelations relations) => (icon.Name, icon.Tone) = relations switch
    {
        CountriesRelations.None => ("province_key", Tone.Gold),
        CountriesRelations.Ally => ("relation_ally", Tone.Own),
        CountriesRelations.Enemy => ("relation_enemy", Tone.Foe),
        CountriesRelations.Truce => ("relation_truce", Tone.Warn),
        _ => ("relation_neutral", Tone.Second),
    };
}
