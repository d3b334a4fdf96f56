namespace MapRoom.Ai;

/// <summary>Sends units to border provinces that nobody holds.</summary>
public sealed class CloseGapsTask(
    IUnitsRelocationOrder unitsRelocationOrder, IBattle battle, IAiBattleCommandsExecutor commandsExecutor, IRandom random)
    : DefendBoundaryTask(unitsRelocationOrder, battle, commandsExecutor, random)
{
    protected override bool ProvincesSatisfiedAdditionalTaskConditions(int provinceId, IPlayer player) =>
        !player.army.GetTroopsAt(provinceId).HasFightingUnits();

    /// <summary>At least one unit goes, since an enemy may come to the other side, and nobody attacks from an empty province.</summary>
    protected override float GetForeignCountriesStrength(int playerCountryId) =>
        Math.Max(1, base.GetForeignCountriesStrength(playerCountryId));

    /// <summary>A border army too: its guard still keeps the enemy from walking in next to it.</summary>
    protected override bool CanSpareUnits(int provinceId, IPlayer player) => true;
}
