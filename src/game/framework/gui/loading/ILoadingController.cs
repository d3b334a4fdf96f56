namespace MapRoom.Framework;

/// <summary>The screen that covers every load, with a tip and a picture that change each time.</summary>
public interface ILoadingController : IProgressable
{
    /// <summary>A routine that ends when the screen can be shown.</summary>
    IEnumerator Initialize(IGuiEngine guiEngine);

    void Show();

    void Hide();
}
