namespace MapRoom.Events;

public sealed class AddResourcesEventEffect(
    IEventEffectInfo effectInfo, AddResourcesEffectParameters parameters, IPlayer player, IInterpreter interpreter, IRandom random)
    : DisposableEventEffect(effectInfo)
{
    private int _resources = random.Between(parameters.min, parameters.max + 1);

    public override void Apply()
    {
        foreach (var player in effectInfo.subject1)
            player.availableResources = (int)Math.Clamp((long)player.availableResources + _resources, 0, int.MaxValue);
    }

    public override string GetEffectString() => base.GetEffectString().Fill("[amount]", Math.Abs(_resources));

    public override string GetPriceString() => effectInfo.subject1.Contains(player)
        ? interpreter.Translate("events/ID_PRICE_RESOURCES").Fill("[amount]", _resources.ToSignedText())
        : "";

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
