namespace MapRoom.Missions;

/// <summary>The kinds of goals. The missions' configuration refers to them by name.</summary>
public enum TaskType
{
    AndTaskGroup = 0,
    OrTaskGroup = 1,
    DestroyCountries = 2,
    CaptureProvinces = 3,
    OccupyProvinces = 4,
    HoldOut = 5,
    DestroyDivisions = 6,
    Research = 7,
    IncreaseIncome = 8,
    DecreaseCountryProvinces = 9,
    CountriesLostProvinces = 10,
    IncreaseMilitaryPower = 11,
    AccumulateResources = 12,
    HireReinforcements = 13,
    DiplomacyAction = 14,
}
