namespace MapRoom.Diplomacy;

/// <summary>The alliance is the index of the one that the country belonged to when the block started.</summary>
internal sealed class DiplomacyOfferBlock(int toCountryId, int allianceId, CountriesRelations relations, int turnsLeft)
{
    public const int SavedBytes = 4 * sizeof(int);

    public int toCountryId { get; } = toCountryId;

    public int allianceId { get; } = allianceId;

    public CountriesRelations relations { get; } = relations;

    public int turnsLeft { get; set; } = turnsLeft;

    public static DiplomacyOfferBlock ReadFrom(BinaryReader reader) =>
        new(reader.ReadInt32(), reader.ReadInt32(), reader.ReadEnum<CountriesRelations>(), reader.ReadInt32());

    public void WriteTo(BinaryWriter writer)
    {
        writer.Write(toCountryId);
        writer.Write(allianceId);
        writer.Write((int)relations);
        writer.Write(turnsLeft);
    }
}
