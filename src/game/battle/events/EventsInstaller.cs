namespace MapRoom.Events;

/// <summary>The rules of events, their effects and uprisings.</summary>
public sealed class EventsInstaller : BaseInstaller
{
    public override void Install(ServiceContainer container)
    {
        container.Bind<ICommonEventsRepository, CommonEventsRepository>();
        container.Bind<IEventsParametersCreator, EventsParametersCreator>();
        container.Bind<IEventsCreator, EventsCreator>();
        container.Bind<IEventEffectsCreator, EventEffectsCreator>();
        container.BindInterfaces<EventEffectsController>(eager: true);
        container.BindInterfaces<EventsActivateBattleTurnStartAction>(eager: true);
        container.BindInterfaces<EventEffectsInitializer>(eager: true);
        container.BindInterfaces<EventsRepeatQueue>(eager: true);
        container.Bind<IEventWithOptionsModel, EventWithOptionsModel>();
        container.Bind<IEventsEffectsFactory, EventsEffectsFactory>();
        container.Bind<IEventsApplicator, EventsApplicator>();
        container.BindInterfaces<EventsWithOptionsQueue>();
        container.Bind<IEventSubjectGenerator, EventSubjectGenerator>();
        container.Bind<IEventSubjectsCreator, EventSubjectsCreator>();
        container.Bind<IEventProvinceGenerator, EventProvinceGenerator>();
        container.Bind<IEventRestorer, EventRestorer>();
        container.Bind<IPositiveEventsRepository, PositiveEventsRepository>(eager: true);
        container.BindInterfaces<GuerrillaUpsiringCommandApplicator>();
    }
}
