namespace MapRoom.Hud;

public delegate void RequireUserInputLockDelegate();
public delegate void UnlockUserInputDelegate();

/// <summary>A battle service that needs the user's input blocked while it shows something.</summary>
public interface IUserInputLockEntity
{
    event RequireUserInputLockDelegate OnUserInputLockRequired;
    event UnlockUserInputDelegate OnUserInputMayBeUnlocked;
}
