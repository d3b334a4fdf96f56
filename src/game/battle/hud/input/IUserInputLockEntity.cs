namespace MapRoom.Hud;

public delegate void RequireUserInputLockDelegate();
public delegate void UnlockUserInputDelegate();

/// <summary>A service of the battle that shows something which the user must not disturb.</summary>
public interface IUserInputLockEntity
{
    event RequireUserInputLockDelegate OnUserInputLockRequired;
    event UnlockUserInputDelegate OnUserInputMayBeUnlocked;
}
