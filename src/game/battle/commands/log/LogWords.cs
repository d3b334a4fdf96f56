namespace MapRoom.Commands;

/// <summary>Formats countries, provinces, units and orders for the detailed log.</summary>
public sealed class LogWords(IBattle battle, ICountriesRepository countriesRepository, IProvincesLocalizator provincesLocalizator)
    : BaseObject
{
    /// <summary>Each type once, with the health of its units: "Infantry 85 62 dead, Tanks 85".</summary>
    public static string Describe(IReadOnlyList<IPlayerArmyTroopsUnit> units) => units.Count == 0
        ? "nobody"
        : string.Join(", ", units.GroupBy(unit => unit.type).Select(group => $"{group.Key} {string.Join(" ", group.Select(GetHealth))}"));

    public string Describe(IBattleCommand command) =>
        $"Turn {battle.turnNumber}, {GetCountry(battle.GetProvinceOwnerId(command.sourceProvinceId))}:"
        + $" {command.type} from {GetPlace(command.sourceProvinceId)} to {GetPlace(command.destinationProvinceId)}";

    public string GetCountry(int countryId) => countriesRepository.GetCountryBy(countryId)?.localizedName ?? "nobody";

    public string GetPlace(int provinceId) =>
        provinceId < 0 ? "nowhere" : $"{provincesLocalizator.GetProvinceName(provinceId)} ({provinceId})";

    private static string GetHealth(IPlayerArmyTroopsUnit unit) => unit.alive ? $"{unit.os}" : "dead";
}
