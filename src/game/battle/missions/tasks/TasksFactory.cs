namespace MapRoom.Missions;

/// <summary>Passes each task its info and resolves its other dependencies from the battle's container.</summary>
public sealed class TasksFactory(ServiceContainer container) : BaseObject, ITasksFactory
{
    public ITask CreateAndGroupTask(ITaskInfo<IReadOnlyList<ITaskInfo>> info) => container.Create<AndTasksGroup>(info);
    public ITask CreateOrGroupTask(ITaskInfo<IReadOnlyList<ITaskInfo>> info) => container.Create<OrTasksGroup>(info);
    public ITask CreateDestroyCountriesTask(ITaskInfo<DestroyCountriesTaskParameters> info) => container.Create<DestroyCountriesTask>(info);
    public ITask CreateCaptureProvincesTask(ITaskInfo<CaptureProvincesTaskParameters> info) => container.Create<CaptureProvincesTask>(info);
    public ITask CreateCountryLostProvincesTask(ITaskInfo<CountryLostProvincesParameters> info) =>
        container.Create<CountriesLostProvincesTask>(info);
    public ITask CreateDecreaseCountryProvincesTask(ITaskInfo<DecreaseCountryProvincesParameters> info) =>
        container.Create<DecreaseCountryProvincesTask>(info);
    public ITask CreateDestroyDivisionsTaskInfo(ITaskInfo<DestroyDivisionsParameters> info) => container.Create<DestroyDivisionsTask>(info);
    public ITask CreateHireReinforcementsTaskInfo(ITaskInfo<HireReinforcementsParameters> info) =>
        container.Create<HireReinforcementsTask>(info);
    public ITask CreateHoldOutTask(ITaskInfo<HoldOutParameters> info) => container.Create<HoldOutTask>(info);
    public ITask CreateOccupyProvincesTask(ITaskInfo<OccupyProvincesParameters> info) => container.Create<OccupyProvincesTask>(info);
    public ITask CreateResearchTask(ITaskInfo<ResearchTaskParameters> info) => container.Create<ResearchTask>(info);
    public ITask CreateIncreaseIncomeTask(ITaskInfo<IncreaseIncomeTaskParameters> info) => container.Create<IncreaseIncomeTask>(info);
    public ITask CreateAccumulateResourcesTask(ITaskInfo<AccumulateResourcesTaskParameters> info) =>
        container.Create<AccumulateResourcesTask>(info);
    public ITask CreateIncreaseMilitaryPowerTask(ITaskInfo<IncreaseMilitaryPowerTaskParameters> info) =>
        container.Create<IncreaseMilitaryPowerTask>(info);
    public ITask CreateDiplomacyActionTask(ITaskInfo<DiplomacyActionTaskParameters> info) => container.Create<DiplomacyActionTask>(info);
}
