namespace MapRoom.ContentCheck;

/// <summary>Is there a picture for each unit type that is on offer?</summary>
public sealed class OffersHaveIcons : IContentCheck
{
    private static readonly string[] Addresses =
        ["configs/reinforcements_atlas_allies", "configs/reinforcements_atlas_axis", "configs/reinforcements_atlas_ussr"];

    public void Run(Pack pack, Faults faults)
    {
        var pictures = pack.Files.List("sprites/", ".png").Select(address => Path.GetFileName(address)).ToHashSet();
        var types = Enum.GetValues<TroopsUnitType>().Length;
        foreach (var address in Addresses)
        {
            var atlas = pack.Get<ReinforcementsIconsAtlas>(address);
            foreach (var icons in new[] { atlas.smallIcons, atlas.bigIcons })
            {
                faults.In(address).Expect(icons.Length == types && icons.All(levels => levels.Length > 0),
                    $"needs pictures for each of the {types} unit types");
                faults.In(address).Known("picture", icons.SelectMany(levels => levels), pictures);
            }
        }
    }
}
