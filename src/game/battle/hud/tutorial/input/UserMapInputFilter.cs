namespace MapRoom.Hud;

/// <summary>Lets only these provinces be clicked, and no troops be dragged.</summary>
internal sealed class UserMapInputFilter(int[] provincesToTap) : IUserCommandsFilter
{
    public bool IsTouchDownAllowedAt(int provinceId) => provincesToTap.Contains(provinceId);

    public bool IsTouchUpAllowedAt(int provinceId) => provincesToTap.Contains(provinceId);

    public bool IsHoldAllowedAt(int provinceId) => false;
}
