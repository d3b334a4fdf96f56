using System.Xml.Linq;

namespace MapRoom.ContentCheck;

/// <summary>Do the windows that stand beside the map leave the background undimmed? The dimming takes every click.</summary>
public sealed class MapStaysInReach : IContentCheck
{
    private const string Setting = "fadeBackgroundWhenOpened";
    private static readonly string[] BesideTheMap =
    [
        "prefab/ui/widget/battle_hud", "prefab/ui/troops_info_panel", "prefab/ui/widget/battle_province_selector",
        "prefab/ui/widget/battle_user_input_lock", "prefab/ui/widget/troops_actions_selector", "prefabs/ui/widget/main_menu",
    ];

    public void Run(Pack pack, Faults faults)
    {
        foreach (var address in BesideTheMap)
            if (pack.Files.Find(address, ".xml") is { } file)
                faults.At($"{address}.xml").Expect((string?)XElement.Load(file).Attribute(Setting) == "false", $"{Setting} must be false");
    }
}
