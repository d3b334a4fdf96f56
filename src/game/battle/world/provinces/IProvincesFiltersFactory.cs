namespace MapRoom.World;

public interface IProvincesFiltersFactory
{
    /// <summary>The filter "land" (no sea) or "key" (key provinces still held by their first owner).</summary>
    IProvincesFilter Create(string filterId);
}
