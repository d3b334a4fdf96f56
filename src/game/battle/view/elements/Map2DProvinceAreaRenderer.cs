/*
 * Reads the owner's colour from the battle when the operation is created, and gives it to the
 * colours repository when the operation is performed. An owner change between the two needs an
 * operation of its own to show.
 */
namespace MapRoom.BattleView;

/// <summary>The area takes the colour of its owner.</summary>
public sealed class Map2DProvinceAreaRenderer(IProvincesColorsRepository provincesColors) : BaseObject, IMapProvinceElementsRenderer
{
    public IMapProvinceElementsUpdateOperation CreateProvinceElementsUpdateOperation(int provinceId, IBattle battle) =>
        new ProvinceAreaColorUpdateOperation(provinceId, battle.GetCountryColor(battle.GetProvinceOwnerId(provinceId)), provincesColors);

    private sealed class ProvinceAreaColorUpdateOperation(int provinceId, Rgba color, IProvincesColorsRepository provincesColors)
        : IMapProvinceElementsUpdateOperation
    {
        public void Perform() => provincesColors.UpdateProvinceColor(provinceId, color);
    }
}
