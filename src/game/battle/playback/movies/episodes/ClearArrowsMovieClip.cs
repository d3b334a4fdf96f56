using MapRoom.BattleView;

namespace MapRoom.Playback;

internal sealed class ClearArrowsMovieClip(IArrowsRenderer arrowsRenderer, int destinationProvinceId, IReadOnlyList<int> sourceProvinces)
    : InstantMovieClip([destinationProvinceId])
{
    protected override void Show(bool withAnimations)
    {
        foreach (var sourceProvinceId in sourceProvinces)
            arrowsRenderer.RemoveArrow(sourceProvinceId, destinationProvinceId);
    }
}
