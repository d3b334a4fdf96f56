/*
 * Shows a widget over the battle while an IUserInputLockEntity requires it. The constructor
 * subscribes to the entities, LoadData fetches the widget, and Lock and Unlock show or hide it
 * while _isLocked remembers the state.
 */
namespace MapRoom.Hud;

/// <summary>Blocks the user's clicks while a battle service requests it. The lock is not counted: the first release ends it.</summary>
public sealed class UserInputLock : AsyncDataInitializer<IGuiWidgetLoader>, IDisposable
{
    private IUserInputLockView? _widget;
    private bool _isLocked;

    public UserInputLock(IReadOnlyList<IUserInputLockEntity> inputLockers)
    {
        foreach (var inputLocker in inputLockers)
        {
            inputLocker.OnUserInputLockRequired += Lock;
            inputLocker.OnUserInputMayBeUnlocked += Unlock;
        }
    }

    public override IEnumerator LoadData(IGuiWidgetLoader guiWidgetLoader)
    {
        guiWidgetLoader.LoadWidget<IUserInputLockView>("prefab/ui/widget/battle_user_input_lock", lockUserInput: false,
            widget => _widget = widget);
        // The widget arrives through a callback, so loading waits here until the field is set.
        yield return new Until(() => _widget != null);
    }

    public void Dispose()
    {
        _widget?.Dispose();
        _widget = null;
    }

    private void Lock()
    {
        // A repeated request raises the visible widget again, in case something was opened above
        // it since.
        if (_isLocked)
            _widget?.BringToFront();
        else
            _widget?.Show();
        _isLocked = true;
    }

    private void Unlock()
    {
        if (_isLocked)
            _widget?.Hide();
        _isLocked = false;
    }
}
