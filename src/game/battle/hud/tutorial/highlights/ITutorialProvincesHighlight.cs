namespace MapRoom.Hud;

/// <summary>The parameters are <see cref="ProvinceHighlightSettings"/> as JSON.</summary>
public interface ITutorialProvincesHighlight
{
    void ShowFor(string parameters);

    /// <summary>Hides this province's pointer and the circles of all provinces.</summary>
    void HideFor(string parameters);
}
