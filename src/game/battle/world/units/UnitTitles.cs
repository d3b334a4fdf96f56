namespace MapRoom.World;

public static class UnitTitles
{
    /// <summary>"Tanks, level 2"; a unit without a level keeps its bare name.</summary>
    public static string AddLevelTo(this ITroopsUnitsFactory unitsFactory, string unitName, int level) =>
        level > 0 ? $"{unitName}, {string.Format(CultureInfo.InvariantCulture, unitsFactory.GetLocalizedLevel(), level)}" : unitName;
}
