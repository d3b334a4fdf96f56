namespace MapRoom.Hud;

public interface IBattleHudView : IDisposable
{
    BattleHudItem AddItem(Template template);

    void ActivateFor(PlayerControllerType controllerType);

    void Show();

    void Hide();
}
