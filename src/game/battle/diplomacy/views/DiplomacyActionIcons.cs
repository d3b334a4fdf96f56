using System.Text.Json;

namespace MapRoom.Diplomacy;

internal static class DiplomacyActionIcons
{
    /// <summary>The icons are named after their actions: "action_offer_truce".</summary>
    public static string GetIconName(this DiplomacyAction action) =>
        "action_" + JsonNamingPolicy.SnakeCaseLower.ConvertName(action.ToString());
}
