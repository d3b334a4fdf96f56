namespace MapRoom.ContentCheck;

/// <summary>Does each piece of scenery have a model, and a group that stands before it?</summary>
public sealed class SceneryStandsInGroups : IContentCheck
{
    public void Run(Pack pack, Faults faults)
    {
        var models = pack.Files.List("models/scenery/", ".json").Select(address => Path.GetFileName(address)).ToHashSet();
        foreach (var address in pack.Maps.Keys.Select(map => $"configs/map/{map}/decals_layout"))
        {
            HashSet<string> groups = [""];
            foreach (var decal in pack.Get<DecalsLayoutParameters>(address).decalSets.SelectMany(set => set.decalLayouts))
                Check(decal, models, groups, faults.In(address).At(decal.decalObjectName));
        }
    }

    private static void Check(DecalLayout decal, HashSet<string> models, HashSet<string> groups, Faults faults)
    {
        if (decal.decalTemplateKeyName == "")
        {
            faults.Expect(groups.Add(decal.decalObjectName), "another group has this name");
            return;
        }
        faults.Known("model", decal.decalTemplateKeyName, models);
        faults.Known("group", decal.decalParentObjectName, groups);
    }
}
