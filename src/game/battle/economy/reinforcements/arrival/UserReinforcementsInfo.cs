namespace MapRoom.Economy;

public sealed record UserReinforcementsInfo(int userCountryId, int destinationProvinceId, TroopsUnitType reinforcementsType, int unitsCount)
    : IUserReinforcementsInfo;
