using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class UserInputLockTests
{
    [Fact]
    public void Opens_once_and_closes_once()
    {
        var first = new Stub<IUserInputLockEntity>();
        var second = new Stub<IUserInputLockEntity>();
        var window = new Stub<IUserInputLockView>();
        var loader = new Stub<IGuiWidgetLoader>().Do(nameof(IGuiWidgetLoader.LoadWidget),
            (string _, bool _, GuiWidgetLoadedDelegate<IUserInputLockView> loaded, Action? _) => loaded(window.Object));
        var inputLock = new UserInputLock([first.Object, second.Object]);
        Assert.True(inputLock.LoadData(loader.Object).MoveNext());
        foreach (var (entity, change) in new[]
        {
            (first, nameof(IUserInputLockEntity.OnUserInputMayBeUnlocked)),
            (first, nameof(IUserInputLockEntity.OnUserInputLockRequired)),
            (second, nameof(IUserInputLockEntity.OnUserInputLockRequired)),
            (first, nameof(IUserInputLockEntity.OnUserInputMayBeUnlocked)),
            (second, nameof(IUserInputLockEntity.OnUserInputMayBeUnlocked)),
        })
            entity.Raise(change);
        Assert.Equal([nameof(IUserInputLockView.Show), nameof(IUserInputLockView.BringToFront), nameof(IUserInputLockView.Hide)],
            window.Calls);
    }
}
