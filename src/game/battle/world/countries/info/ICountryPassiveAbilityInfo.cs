namespace MapRoom.World;

public interface ICountryPassiveAbilityInfo
{
    string description { get; }

    bool isLocked { get; }
}
