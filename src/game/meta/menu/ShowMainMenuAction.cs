/*
 * Opens the main menu as one of the menus' start actions, with priority 0.
 */
namespace MapRoom.Meta;

public sealed class ShowMainMenuAction(IMainMenu mainMenu) : SyncGameRegimeStartAction<MetaRegimeStartActionsChain>
{
    public override int priority => (int)MetaRegimeStartActionPriority.ShowMainMenu;

    protected override void DoSynchronousPerform() => mainMenu.Show();
}
