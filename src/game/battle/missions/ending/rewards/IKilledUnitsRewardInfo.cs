namespace MapRoom.Missions;

public interface IKilledUnitsRewardInfo
{
    int experience { get; }

    int amount { get; }
}
