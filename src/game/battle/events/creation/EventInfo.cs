namespace MapRoom.Events;

public sealed class EventInfo(
    IEventCommonInfo eventCommonInfo,
    IReadOnlyList<IPlayer> subject1,
    IReadOnlyList<IPlayer> subject2,
    IReadOnlyList<IEventEffect> effects1,
    IReadOnlyList<IEventEffect> effects2) : BaseObject, IEventInfo
{
    /// <summary>The index of an event outside the chains, and of the step after a chain's last.</summary>
    public const int NoIndex = -1;

    public string id => eventCommonInfo.id;
    public int eventIndex { get; set; } = NoIndex;
    public required int mainCountryId { get; init; }
    public bool isImportant => eventCommonInfo.isImportant;
    public bool isWithOptions => eventCommonInfo.isWithOptions;
    public required int repeat { get; init; }
    public string headerId => eventCommonInfo.headerId;
    public string descriptionId => eventCommonInfo.description;

    public string GetOptionId(int optionNumber) => eventCommonInfo.GetOptionText(optionNumber);

    public string GetOptionPrice(int optionNumber) =>
        string.Join("  ", GetEventEffectsFor(optionNumber).Select(effect => effect.GetPriceString()).Where(price => price != ""));

    public string GetResultId(int optionNumber) => eventCommonInfo.GetResultId(optionNumber);

    public IReadOnlyList<IEventEffect> GetEventEffectsFor(int optionNumber) => optionNumber == 0 ? effects1 : effects2;

    public void ClearEffects() => effects1 = effects2 = [];

    public void DoCustomSaveTo(BinaryWriter writer, bool onlySubjects)
    {
        writer.Write(id);
        writer.Write(mainCountryId);
        writer.Write(repeat);
        writer.WriteNumbers([.. subject1.Select(player => player.country.id)]);
        writer.WriteNumbers([.. subject2.Select(player => player.country.id)]);
        if (onlySubjects)
            return;
        foreach (var effect in effects1.Concat(effects2))
            effect.DoCustomSaveTo(writer);
        writer.Write(eventIndex);
    }

    public void DoCustomRestoreFrom(BinaryReader reader) => eventIndex = reader.ReadInt32();
}
