using static MapRoom.Commands.DetailedLine;
using static MapRoom.Commands.LogWords;

namespace MapRoom.Commands;

/// <summary>Tells the detailed log what happens around the fights. An order begins a line; what follows from it is indented.</summary>
public sealed class BattleCommandsLog(LogWords words) : BaseObject
{
    public void Moved(IBattleCommand command, IReadOnlyList<IPlayerArmyTroopsUnit> units)
    {
        if (command.type == BattleCommandType.Relocate)
            Write($"{words.Describe(command)}: {Describe(units)}");
        else
            Write($"  moved in from {words.GetPlace(command.sourceProvinceId)}: {Describe(units)}");
    }

    public void Occupied(int provinceId, int countryId, int previousOwnerId) =>
        Write($"  {words.GetCountry(countryId)} takes {words.GetPlace(provinceId)} from {words.GetCountry(previousOwnerId)}");

    public void CalledOff(IBattleCommand command) => Write($"{words.Describe(command)} is called off: {Describe(command.participants)}");

    public void ReadinessChanges(IPlayer player, float change) =>
        Write($"  readiness of {player.country.localizedName}, {player.readiness:0.##}, changes by {change:+0.##;-0.##;0}");

    public void Surrendered(IPlayer player, IProvinceAllocationResult allocation)
    {
        Write($"  {player.country.localizedName} surrenders");
        if (allocation.lostWaterProvinces.Count > 0)
            Write($"  it gives up {words.GetPlaces(allocation.lostWaterProvinces)}");
        foreach (var (countryId, provincesIds) in allocation.allocatedProvincesPerCountry)
            Write($"  {words.GetCountry(countryId)} receives {words.GetPlaces(provincesIds)}");
    }
}
