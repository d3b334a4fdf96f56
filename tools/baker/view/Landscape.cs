namespace MapRoom.Baker;

/// <summary>Arranges the drawn scenery for the near levels, where it stands beside names, troops and waters.</summary>
public static class Landscape
{
    public static IEnumerable<SceneryThing> Arrange(MapPlan plan)
    {
        var ground = new FreeGround(plan);
        var things = Houses.MoveOffNames(plan, ground, Towns.MoveToNames(plan, ground));
        return things.Concat(new Woods(things, ground).Grow()).Where(thing => !thing.IsNature || !plan.Names.AreHiddenBy(thing));
    }
}
