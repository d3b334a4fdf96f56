namespace MapRoom.Diplomacy;

public static class RelationIcons
{
    /// <summary>A country has no relation to itself; the star stands for that.</summary>
    public static void ShowRelation(this Picture icon, CountriesRelations relations) =>
        (icon.Name, icon.Tone, icon.Tooltip) = relations switch
        {
            CountriesRelations.None => ("province_key", Tone.Gold, null),
            CountriesRelations.Ally => ("relation_ally", Tone.Own, "@diplomacy/ID_RELATION_ALLY"),
            CountriesRelations.Enemy => ("relation_enemy", Tone.Foe, "@diplomacy/ID_RELATION_ENEMY"),
            CountriesRelations.Truce => ("relation_truce", Tone.Warn, "@diplomacy/ID_RELATION_TRUCE"),
            _ => ("relation_neutral", Tone.Second, "@diplomacy/ID_RELATION_NEUTRAL"),
        };
}
