namespace MapRoom.Events;

public sealed class AddResourcesEventEffect(
    IEventEffectInfo effectInfo, AddResourcesEffectParameters parameters, IPlayer user, IInterpreter interpreter, IRandom random)
    : AmountEventEffect(effectInfo, user, interpreter, "events/ID_PRICE_RESOURCES")
{
    private int _resources = random.Between(parameters.min, parameters.max + 1);

    protected override float amount => _resources;

    public override void Apply()
    {
        foreach (var player in effectInfo.subject1)
            player.availableResources = (int)Math.Clamp((long)player.availableResources + _resources, 0, int.MaxValue);
    }

    public override void DoCustomSaveTo(BinaryWriter writer)
    {
        base.DoCustomSaveTo(writer);
        writer.Write(_resources);
    }

    public override void DoCustomRestoreFrom(BinaryReader reader)
    {
        base.DoCustomRestoreFrom(reader);
        _resources = reader.ReadInt32();
    }
}
