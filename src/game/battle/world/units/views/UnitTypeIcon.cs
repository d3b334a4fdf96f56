using System.Text.Json;

namespace MapRoom.World;

internal static class UnitTypeIcon
{
    /// <summary>"unit_elite_infantry" and so on.</summary>
    public static string GetName(TroopsUnitType unitType) => $"unit_{JsonNamingPolicy.SnakeCaseLower.ConvertName(unitType.ToString())}";
}
