namespace MapRoom.Hud;

/// <summary>Loads with the common data, so that it can point at controls of the menus and of a battle.</summary>
public sealed class TutorialGuiElementsHighlight(IGuiEngine guiEngine)
    : AsyncDataInitializer<IAssetsContainer, Stage>, ITutorialGuiElementsHighlight, IDisposable
{
    private TutorialHighlightCanvas? _canvas;

    public override IEnumerator LoadData(IAssetsContainer assetsContainer, Stage stage)
    {
        var template = assetsContainer.LoadAssetAsync<Template>("prefabs/ui/canvas/tutorial_highlight");
        yield return template;
        _canvas = template.Demand().Create<TutorialHighlightCanvas>(stage.Root);
    }

    public void ShowFor(string parameters)
    {
        var settings = TutorialScript.Parse<GuiElementHighlightSettings>(parameters);
        if (settings.shape != TutorialGuiElementHighlightShape.None)
            _canvas?.Highlight(settings, () => guiEngine.GetGuiElementRectAt(settings.elementPath));
    }

    public void HideFor(string parameters) => _canvas?.HideAll();

    public void Dispose() => _canvas?.Node.Destroy();
}
