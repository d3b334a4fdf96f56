using Myra.Graphics2D.UI;

namespace MapRoom.Profile;

public sealed class ContinueGameActionSelectorWidget : SingleUseWidget, IContinueGameActionSelectorView
{
    private Panel widgetContent = null!;
    private Plate newGame = null!, continueGame = null!;

    public event Action<bool>? OnStartNewGame;

    public void Show() => Open();

    protected override void OnCreated()
    {
        base.OnCreated();
        newGame.Click += (_, _) => Answer(startNewGame: true);
        continueGame.Click += (_, _) => Answer(startNewGame: false);
    }

    private void Answer(bool startNewGame)
    {
        widgetContent.Visible = false;
        OnStartNewGame?.Invoke(startNewGame);
    }
}
