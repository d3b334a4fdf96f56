using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>A piece of scenery on the ground. The angle turns it from south towards east.</summary>
public readonly record struct SceneryDecal(SolidModel model, Vector2 place, float angle, float size)
{
    public static SceneryDecal[] Read(DecalsLayoutParameters layout, SceneryModels models) =>
        [.. layout.decalSets.SelectMany(set => set.decalLayouts).Where(decal => decal.decalTemplateKeyName != "").Select(decal => new SceneryDecal(
            models.scenery[decal.decalTemplateKeyName],
            new Vector2(decal.decalLocalPosition[0], decal.decalLocalPosition[2]),
            -decal.decalLocalRotation[1],
            decal.decalLocalScale[0]))];
}
