using MapRoom.BattleView;

namespace MapRoom.Playback;

/// <summary>Keeps how the province looked right after the command until the replay gets there.</summary>
internal sealed class ProvinceOwnerChangedMovieClip(
    int provinceId, IBattle battle, IReadOnlyList<IMapProvinceElementsRenderer> provinceElementsRenderers)
    : InstantMovieClip([provinceId])
{
    private readonly IMapProvinceElementsUpdateOperation[] _updateOperations =
        [.. provinceElementsRenderers.Select(renderer => renderer.CreateProvinceElementsUpdateOperation(provinceId, battle))];

    protected override void Show(bool withAnimations)
    {
        foreach (var operation in _updateOperations)
            operation.Perform();
    }
}
