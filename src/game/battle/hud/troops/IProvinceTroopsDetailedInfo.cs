namespace MapRoom.Hud;

public interface IProvinceTroopsDetailedInfo
{
    IReadOnlyList<IProvinceTroopsUnitDetailedInfo> unlockedUnits { get; }

    IReadOnlyList<IProvinceTroopsUnitDetailedInfo> lockedUnits { get; }

    /// <summary>Whether units of another branch can have no order before this branch has carried out its own.</summary>
    bool othersWait { get; }
}
