using MapRoom.BattleView;

namespace MapRoom.Hud;

public sealed class TutorialProvincesHighlight : BaseObject, ITutorialProvincesHighlight
{
    private readonly ITroopsTerrainHighlightRenderer _terrainHighlightRenderer;
    private readonly IBattleWorldView _worldView;
    private readonly ISelectedProvince _selectedProvince;
    private readonly List<int> _pointedProvinces = [];

    public TutorialProvincesHighlight(
        ITroopsTerrainHighlightRenderer terrainHighlightRenderer, IBattleWorldView worldView, ISelectedProvince selectedProvince)
    {
        (_terrainHighlightRenderer, _worldView, _selectedProvince) = (terrainHighlightRenderer, worldView, selectedProvince);
        selectedProvince.OnStateChanged += PointAtNextProvince;
        selectedProvince.OnSelectionCancelled += _ => PointAtNextProvince();
    }

    public void ShowFor(string parameters)
    {
        var settings = TutorialScript.Parse<ProvinceHighlightSettings>(parameters);
        if (settings.showTroopsPointer)
            _pointedProvinces.Add(settings.provinceId);
        PointAtNextProvince();
        if (settings.showTerrainHighlight)
            _terrainHighlightRenderer.HighlightTroopsAt(settings.provinceId, settings.radius, settings.speed);
    }

    public void HideFor(string parameters)
    {
        _terrainHighlightRenderer.HideAllHighlights();
        _pointedProvinces.ForEach(provinceId => _worldView.ShowTroopsPointerAt(provinceId, show: false));
        _pointedProvinces.Clear();
    }

    /// <summary>Of several provinces to click, those that are selected already need no pointer.</summary>
    private void PointAtNextProvince()
    {
        if (_pointedProvinces.Count == 0)
            return;
        var next = _pointedProvinces.Find(provinceId => provinceId != _selectedProvince.id);
        foreach (var provinceId in _pointedProvinces)
            _worldView.ShowTroopsPointerAt(provinceId, show: provinceId == next || _pointedProvinces.Count == 1);
    }
}
