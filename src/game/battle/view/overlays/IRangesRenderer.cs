namespace MapRoom.BattleView;

/// <summary>Circles around a province; a size is a diameter in units of the map plane.</summary>
public interface IRangesRenderer
{
    void ShowRanges(int centerProvinceId, IReadOnlyList<float> sizes, Rgba color);
    void HideAllRanges();
}
