namespace MapRoom.Meta;

/// <summary>Brings one control of a service into the main menu. The service connects it when it is there.</summary>
internal sealed class MainMenuItemLoader<T>(string address, Action<T> connect) : IDisposable where T : class
{
    private IAssetEntity<Template>? _template;

    public IEnumerator Load(IAssetsContainer assetsContainer, IMainMenu mainMenu)
    {
        _template = assetsContainer.LoadAssetAsync<Template>(address);
        yield return _template;
        mainMenu.AddItem(_template.obj!, 0, added =>
        {
            if (added is T item)
                connect(item);
        });
    }

    public void Dispose() => _template?.Release();
}
