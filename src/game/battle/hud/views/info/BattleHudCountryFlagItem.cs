namespace MapRoom.Hud;

/// <summary>The flag of the player whose turn it is.</summary>
public sealed class BattleHudCountryFlagItem : PlateView<BattleHudCountryFlagItem>
{
    private Flag flag = null!;

    public void Show(Sprite? sprite, string countryNameId)
    {
        flag.Sprite = sprite;
        plate.Tooltip = "@" + countryNameId;
    }
}
