using MapRoom.BattleView;

namespace MapRoom.Hud;

public sealed class ProvinceSelectorTargetsPointer(
    IProvincesMarks marks, IShadowedProvincesSegmentsRenderer shadowedProvincesSegmentsRenderer)
    : BaseObject, IProvinceSelectorTargetsPointer
{
    public void ShowAt(IReadOnlyList<int> provincesIds)
    {
        marks.Mark(provincesIds, ProvinceMark.Destination);
        shadowedProvincesSegmentsRenderer.ShadowProvincesBorders(provincesIds, shadow: true);
    }

    public void HideAt(IReadOnlyList<int> provincesIds)
    {
        marks.Unmark(provincesIds);
        shadowedProvincesSegmentsRenderer.ShadowProvincesBorders(provincesIds, shadow: false);
    }
}
