using System.Numerics;

namespace MapRoom.BattleView;

/// <summary>A piece of scenery on the ground. The angle turns it from south towards east.</summary>
public readonly record struct SceneryDecal(SolidModel model, bool isNature, Vector2 place, float angle, float size)
{
    public static SceneryDecal[] Read(DecalsLayoutParameters layout, SceneryModels models) =>
        [.. layout.decalSets.SelectMany(set => set.decalLayouts).Where(decal => decal.decalTemplateKeyName != "")
            .Select(decal => new SceneryDecal(
            models.scenery[decal.decalTemplateKeyName],
            decal.decalTemplateKeyName.Split('_')[0] is "conifers" or "broadleaf" or "bushes" or "rocks",
            new Vector2(decal.decalLocalPosition[0], decal.decalLocalPosition[2]),
            -decal.decalLocalRotation[1],
            decal.decalLocalScale[0]))];
}
