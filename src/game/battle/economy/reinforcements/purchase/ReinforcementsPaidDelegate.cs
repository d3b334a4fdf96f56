namespace MapRoom.Economy;

public delegate void ReinforcementsPaidDelegate(string reinforcementsId, int countryId);
