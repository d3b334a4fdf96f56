namespace MapRoom.Events;

public abstract class BaseEventEffect(IEventEffectInfo effectInfo) : BaseObject, IEventEffect
{
    private IProvincesLocalizator _provincesLocalizator = null!;

    public int index => effectInfo.index;

    public string effectType => effectInfo.effectType;

    public int delay
    {
        get => effectInfo.delay;
        set => effectInfo.delay = value;
    }

    public int duration
    {
        get => effectInfo.duration;
        set => effectInfo.duration = value;
    }

    public virtual bool isDisposable => false;

    protected IEventEffectInfo effectInfo { get; } = effectInfo;

    [Inject]
    public void InjectProvincesLocalizator(IProvincesLocalizator provincesLocalizator) => _provincesLocalizator = provincesLocalizator;

    public virtual bool IsValid() => true;

    public abstract void Apply();

    public abstract void Revert();

    public virtual string GetEffectString() => effectInfo.provinces.Count == 0
        ? effectInfo.description
        : effectInfo.description.Fill("[provinces]", string.Join(", ", effectInfo.provinces.Select(_provincesLocalizator.GetProvinceName)));

    public virtual string GetPriceString() => "";

    public virtual void DoCustomSaveTo(BinaryWriter writer) => effectInfo.DoCustomSaveTo(writer);

    public virtual void DoCustomRestoreFrom(BinaryReader reader) => effectInfo.DoCustomRestoreFrom(reader);
}
