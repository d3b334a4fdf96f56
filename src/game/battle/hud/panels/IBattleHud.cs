namespace MapRoom.Hud;

/// <summary>Receives the instance created in the HUD.</summary>
public delegate void BattleHudItemAddedToHudDelegate(BattleHudItem item);

/// <summary>The controls over the battle map. Services add their templates while the battle loads.</summary>
public interface IBattleHud
{
    /// <summary>The template's class must be a <see cref="BattleHudItem"/>.</summary>
    void AddItem(Template template, BattleHudItemAddedToHudDelegate? addedCallback);

    void Hide();

    void Show();
}
