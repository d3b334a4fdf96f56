using MapRoom.BattleView;

namespace MapRoom.Hud;

public sealed class ProvinceSelectorTargetsPointer(
    IProvincesColorScheme provincesColorScheme, IShadowedProvincesSegmentsRenderer shadowedProvincesSegmentsRenderer)
    : BaseObject, IProvinceSelectorTargetsPointer
{
    private static readonly Rgba ShadowedProvinceColor = new(237 / 255f, 158 / 255f, 21 / 255f, 0.2f);

    public void ShowAt(IReadOnlyList<int> provincesIds)
    {
        provincesColorScheme.SetProvincesColors(provincesIds, ShadowedProvinceColor);
        shadowedProvincesSegmentsRenderer.ShadowProvincesBorders(provincesIds, shadow: true);
    }

    public void HideAt(IReadOnlyList<int> provincesIds)
    {
        provincesColorScheme.ResetProvincesColors(provincesIds);
        shadowedProvincesSegmentsRenderer.ShadowProvincesBorders(provincesIds, shadow: false);
    }
}
