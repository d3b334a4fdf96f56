namespace MapRoom.Economy;

public interface IResearchDetailedInfo
{
    /// <summary>Opens the details of a technology that is not blocked in the scenario.</summary>
    void Show(IScienceTechnologyInfo technologyInfo);
}
