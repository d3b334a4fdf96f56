/*
 * Finds a rectangle at id minus minProvinceId, so the list must follow consecutive ids.
 */
namespace MapRoom.World;

public sealed class ProvincesRectsConfig(int minProvinceId, IReadOnlyList<MapRect> rects) : IProvincesRectsConfig
{
    public MapRect GetProvinceRect(int provinceId) => rects[provinceId - minProvinceId];
}
