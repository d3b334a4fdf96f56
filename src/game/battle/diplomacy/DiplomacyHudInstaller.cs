namespace MapRoom.Diplomacy;

/// <summary>The diplomacy window and the dialogs of its actions.</summary>
public sealed class DiplomacyHudInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
    }
}
