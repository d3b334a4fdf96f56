namespace MapRoom.Framework;

public delegate void LoadingViewClickedDelegate();

/// <summary>The loading screen's window: a bar, a tip and a picture.</summary>
public interface ILoadingView : IProgressable
{
    event LoadingViewClickedDelegate OnClick;

    void Show();

    void SetTip(string tipId);

    void LoadSprite(IAssetEntity<Sprite[]> spriteAtlasOp, string spriteName);

    void Hide();
}
