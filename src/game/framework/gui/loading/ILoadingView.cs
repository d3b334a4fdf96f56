namespace MapRoom.Framework;

public interface ILoadingView : IProgressable
{
    event Action OnClick;

    void Show();

    void SetTip(string tipId);

    void LoadSprite(IAssetEntity<Sprite[]> spriteAtlasOp, string spriteName);

    void Hide();
}
