namespace MapRoom.Meta;

/// <summary>Brings one control of a service into the main menu. The service connects it when it is there.</summary>
internal sealed class MainMenuItemLoader<T>(string address, Action<T> connect, int siblingIndex = 0) where T : class
{
    public IEnumerator Load(IAssetsContainer assetsContainer, IMainMenu mainMenu)
    {
        var template = assetsContainer.LoadAssetAsync<Template>(address);
        yield return template;
        mainMenu.AddItem(template.Demand(), siblingIndex, added =>
        {
            if (added is T item)
                connect(item);
        });
    }
}
