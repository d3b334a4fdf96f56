namespace MapRoom.World;

/// <summary>Who may use the routes that one sea province can close.</summary>
public interface ISeaRoutesPass
{
    bool AvailableFor(int countryId);
}
