namespace MapRoom.Hud;

public interface IProvinceTroopsDetailedInfo
{
    IReadOnlyList<IProvinceTroopsUnitDetailedInfo> unlockedUnits { get; }

    IReadOnlyList<IProvinceTroopsUnitDetailedInfo> lockedUnits { get; }

    /// <summary>Whether units without a part in the province's order, such as artillery in an attack, have to wait for its end.</summary>
    bool othersWait { get; }
}
