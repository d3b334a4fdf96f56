namespace MapRoom.Events;

internal sealed class EventEffectInfo(EffectParameters configured, string text, IEventSubject basicSubject, IEventSubject secondarySubject)
    : BaseObject, IEventEffectInfo
{
    public int index => configured.index;
    public string effectType => configured.effectType;
    public string parameters => configured.effectParameters;
    public int delay { get; set; }
    public int duration { get; set; }
    public IReadOnlyList<IPlayer> subject1 => basicSubject.countries;
    public IReadOnlyList<IPlayer> subject2 => secondarySubject.countries;
    public IReadOnlyList<int> provinces { get; set; } = [];

    public string description =>
        text.Fill("[basic_subject]", basicSubject.localizedNames).Fill("[secondary_subject]", secondarySubject.localizedNames);

    public void DoCustomSaveTo(BinaryWriter writer)
    {
        writer.Write(delay);
        writer.Write(duration);
        writer.WriteNumbers(provinces);
    }

    public void DoCustomRestoreFrom(BinaryReader reader)
    {
        delay = reader.ReadInt32();
        duration = reader.ReadInt32();
        provinces = reader.ReadNumbers();
    }
}
