/*
 * The contract of the level-up window, which announces its closing through OnClosed.
 */
namespace MapRoom.Meta;

public interface ICountryLevelUpConfirmationView : IDisposable
{
    event GuiWidgetClosedDelegate OnClosed;

    /// <summary>Opens the window too.</summary>
    void FillWith(ICountryLevelUpInfo info);
}
