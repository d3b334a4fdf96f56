namespace MapRoom.Hud;

/// <summary>Receives the copy that stands in the HUD.</summary>
public delegate void BattleHudItemAddedToHudDelegate(BattleHudItem item);

/// <summary>The row of controls over the battle's map. Whoever wants a control there adds its template while the battle loads.</summary>
public interface IBattleHud
{
    /// <summary>The template's class must be a <see cref="BattleHudItem"/>.</summary>
    void AddItem(Template template, BattleHudItemAddedToHudDelegate? addedCallback);

    void Hide();

    void Show();
}
