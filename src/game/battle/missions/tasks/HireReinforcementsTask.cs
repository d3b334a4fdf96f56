using MapRoom.Economy;

namespace MapRoom.Missions;

/// <summary>A number of units that the player has hired arrives.</summary>
public sealed class HireReinforcementsTask : CountingTask<HireReinforcementsParameters>
{
    public HireReinforcementsTask(ITaskInfo<HireReinforcementsParameters> info, IUserReinforcementsEventsProvider userReinforcementsEvents)
        : base(info, info.parameters.amount)
    {
        counterType += parameters.unitType is [var first, ..] ? first : TroopsUnitType.Tanks;
        UpdateCounter();
        userReinforcementsEvents.OnUserReinforcementsArrived += OnUserReinforcementsArrived;
    }

    private void OnUserReinforcementsArrived(IUserReinforcementsInfo arrived)
    {
        if (parameters.unitType == null || parameters.unitType.Contains(arrived.reinforcementsType))
            currentAmount += arrived.unitsCount;
    }
}
