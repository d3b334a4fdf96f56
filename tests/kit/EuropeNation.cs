namespace MapRoom.Tests.Kit;

/// <summary>Countries of the real map that tests play with, by their ids in "configs/countries".</summary>
public static class EuropeNation
{
    public const int UnitedKingdom = 2, Germany = 10, Poland = 11, SovietUnion = 15, Turkey = 23, Italy = 24, UnitedStates = 32,
        France = 34;
}
