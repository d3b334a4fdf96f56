/*
 * Binds the model and the detailed info of the research window to their interfaces, and
 * BattleScience eagerly under its own.
 */
namespace MapRoom.Economy;

/// <summary>The research window and its button.</summary>
public sealed class ScienceHudInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.Bind<IBattleScienceModel, BattleScienceModel>();
        container.Bind<IResearchDetailedInfo, ResearchDetailedInfo>();
        container.BindInterfaces<BattleScience>(eager: true);
    }
}
