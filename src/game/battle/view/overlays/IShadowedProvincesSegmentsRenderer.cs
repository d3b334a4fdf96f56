namespace MapRoom.BattleView;

/// <summary>Marks the borders of provinces among which the player must choose.</summary>
public interface IShadowedProvincesSegmentsRenderer
{
    void ShadowProvincesBorders(IReadOnlyList<int> provincesIds, bool shadow);
}
