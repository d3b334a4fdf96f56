namespace MapRoom.Economy;

/// <summary>Research. It advances before the income is paid, so that a finished technology counts for this turn's.</summary>
public sealed class ScienceInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.Bind<IScienceTechnologiesFactory, ScienceTechnologiesFactory>();
        container.Bind<IScienceInfoProvider, UserScienceInfoProvider>(eager: true);
        container.BindInterfaces<ScienceRepository>(eager: true);
        container.Bind<IBattleTurnStartAction, ScienceProgressAction>(eager: true);
    }
}
