/*
 * Sorts the decals of each map into groups and things, then looks up the model and the parent
 * group of each thing. All decal sets of a map are taken together, so a thing may name a group
 * from another set.
 */
using MapRoom.World;

namespace MapRoom.ContentCheck;

/// <summary>Does each piece of scenery have a model, and a group that stands before it?</summary>
public sealed class SceneryStandsInGroups : IQuestion
{
    public IEnumerable<string> FindFaults(Pack pack)
    {
        var models = pack.Files.List("models/scenery/", ".json").Select(address => Path.GetFileName(address)).ToArray();
        foreach (var address in pack.Maps.Keys.Select(map => $"configs/map/{map}/decals_layout"))
        {
            var decals = pack.Get<DecalsLayoutParameters>(address).decalSets.SelectMany(set => set.decalLayouts).ToArray();
            // An empty template name is what marks a decal as a group.
            var groups = decals.Where(decal => decal.decalTemplateKeyName == "").Select(decal => decal.decalObjectName).ToArray();
            var things = decals.Where(decal => decal.decalTemplateKeyName != "").Select(decal => (decal, place: $"{address}.json: {decal.decalObjectName}")).ToArray();
            // The empty name is added to the known groups, so a thing may stand without a parent.
            foreach (var fault in Find.Repeated("the group", groups, $"{address}.json")
                .Concat(Find.Unknown("model", things.Select(thing => (thing.decal.decalTemplateKeyName, thing.place)), models))
                .Concat(Find.Unknown("group", things.Select(thing => (thing.decal.decalParentObjectName, thing.place)), groups.Append(""))))
                yield return fault;
        }
    }
}
