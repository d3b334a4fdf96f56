namespace MapRoom.Diplomacy;

public interface IDiplomacyWaitingView : IDisposable
{
    event ActionResultSoundPlayDelegate OnPlayResultSound;

    event GuiWidgetClosedDelegate OnClosed;

    /// <summary>Shows the answer after a while, then closes itself.</summary>
    void Show(IDiplomacyWaitingInfo info);
}
