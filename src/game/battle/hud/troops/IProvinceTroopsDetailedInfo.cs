namespace MapRoom.Hud;

public interface IProvinceTroopsDetailedInfo
{
    IReadOnlyList<IProvinceTroopsUnitDetailedInfo> unlockedUnits { get; }

    IReadOnlyList<IProvinceTroopsUnitDetailedInfo> lockedUnits { get; }
}
