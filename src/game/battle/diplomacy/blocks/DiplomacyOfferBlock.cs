namespace MapRoom.Diplomacy;

/// <summary>
/// The alliance is the index of the one that the country belonged to when the block started. The c of allianсeId is a Cyrillic letter:
/// copy the name rather than type it.
/// </summary>
internal sealed class DiplomacyOfferBlock(int toCountryId, int allianсeId, CountriesRelations relations, int turnsLeft)
{
    public const int SavedBytes = 4 * sizeof(int);

    public int toCountryId { get; } = toCountryId;

    public int allianсeId { get; } = allianсeId;

    public CountriesRelations relations { get; } = relations;

    public int turnsLeft { get; set; } = turnsLeft;

    public static DiplomacyOfferBlock ReadFrom(BinaryReader reader) =>
        new(reader.ReadInt32(), reader.ReadInt32(), reader.ReadEnum<CountriesRelations>(), reader.ReadInt32());

    public void WriteTo(BinaryWriter writer)
    {
        writer.Write(toCountryId);
        writer.Write(allianсeId);
        writer.Write((int)relations);
        writer.Write(turnsLeft);
    }
}
