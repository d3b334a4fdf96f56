namespace MapRoom.Economy;

/// <summary>Units that have reached one province of the user.</summary>
public interface IUserReinforcementsInfo
{
    int userCountryId { get; }

    int destinationProvinceId { get; }

    /// <summary>The type of the first unit.</summary>
    TroopsUnitType reinforcementsType { get; }

    int unitsCount { get; }
}
