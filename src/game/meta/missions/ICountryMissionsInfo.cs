namespace MapRoom.Meta;

public interface ICountryMissionsInfo
{
    int id { get; }
    IReadOnlyCollection<IMissionInfo> missions { get; }

    IMissionInfo GetMissionBy(int index);

    /// <summary>Opens all missions of the country at once.</summary>
    MetaPaymentPrice tasksUnlockPrice { get; }
}
