namespace MapRoom.Missions;

/// <summary>Creates the runtime task for each kind of goal.</summary>
public interface ITasksFactory
{
    ITask CreateAndGroupTask(ITaskInfo<IReadOnlyList<ITaskInfo>> info);
    ITask CreateOrGroupTask(ITaskInfo<IReadOnlyList<ITaskInfo>> info);
    ITask CreateDestroyCountriesTask(ITaskInfo<DestroyCountriesTaskParameters> info);
    ITask CreateCaptureProvincesTask(ITaskInfo<CaptureProvincesTaskParameters> info);
    ITask CreateCountryLostProvincesTask(ITaskInfo<CountryLostProvincesParameters> info);
    ITask CreateDecreaseCountryProvincesTask(ITaskInfo<DecreaseCountryProvincesParameters> info);
    ITask CreateDestroyDivisionsTaskInfo(ITaskInfo<DestroyDivisionsParameters> info);
    ITask CreateHireReinforcementsTaskInfo(ITaskInfo<HireReinforcementsParameters> info);
    ITask CreateHoldOutTask(ITaskInfo<HoldOutParameters> info);
    ITask CreateOccupyProvincesTask(ITaskInfo<OccupyProvincesParameters> info);
    ITask CreateResearchTask(ITaskInfo<ResearchTaskParameters> info);
    ITask CreateIncreaseIncomeTask(ITaskInfo<IncreaseIncomeTaskParameters> info);
    ITask CreateAccumulateResourcesTask(ITaskInfo<AccumulateResourcesTaskParameters> info);
    ITask CreateIncreaseMilitaryPowerTask(ITaskInfo<IncreaseMilitaryPowerTaskParameters> info);
    ITask CreateDiplomacyActionTask(ITaskInfo<DiplomacyActionTaskParameters> info);
}
