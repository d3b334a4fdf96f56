namespace MapRoom.Framework;

/// <summary>The screen that covers every load.</summary>
public interface ILoadingController : IProgressable
{
    IEnumerator Initialize(IGuiEngine guiEngine);

    void Show();

    void Hide();
}
