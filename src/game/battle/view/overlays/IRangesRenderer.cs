namespace MapRoom.BattleView;

/// <summary>Circles around a province; a size is a diameter in units of the map plane.</summary>
public interface IRangesRenderer
{
    /// <param name="isWarning">Whether the circles show how far the enemy reaches.</param>
    void ShowRanges(int centerProvinceId, IReadOnlyList<float> sizes, bool isWarning);

    void HideAllRanges();
}
