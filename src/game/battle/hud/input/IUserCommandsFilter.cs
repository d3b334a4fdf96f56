namespace MapRoom.Hud;

/// <summary>May forbid what the user does with single provinces.</summary>
public interface IUserCommandsFilter
{
    bool IsTouchDownAllowedAt(int provinceId);

    bool IsTouchUpAllowedAt(int provinceId);

    bool IsHoldAllowedAt(int provinceId);
}
