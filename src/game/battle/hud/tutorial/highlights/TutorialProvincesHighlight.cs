using MapRoom.BattleView;

namespace MapRoom.Hud;

public sealed class TutorialProvincesHighlight(ITroopsTerrainHighlightRenderer terrainHighlightRenderer, IBattleWorldView worldView)
    : BaseObject, ITutorialProvincesHighlight
{
    public void ShowFor(string parameters)
    {
        var settings = TutorialScript.Parse<ProvinceHighlightSettings>(parameters);
        if (settings.showTroopsPointer)
            worldView.ShowTroopsPointerAt(settings.provinceId, show: true);
        if (settings.showTerrainHighlight)
            terrainHighlightRenderer.HighlightTroopsAt(settings.provinceId, settings.radius, settings.speed);
    }

    public void HideFor(string parameters)
    {
        terrainHighlightRenderer.HideAllHighlights();
        worldView.ShowTroopsPointerAt(TutorialScript.Parse<ProvinceHighlightSettings>(parameters).provinceId, show: false);
    }
}
