namespace MapRoom.Hud;

/// <summary>The parameters are <see cref="GuiElementHighlightSettings"/> as JSON.</summary>
public interface ITutorialGuiElementsHighlight
{
    void ShowFor(string parameters);

    /// <summary>Hides both frames and the pointer, whatever the parameters.</summary>
    void HideFor(string parameters);
}
