namespace MapRoom.Economy;

public interface ITroopsUnitParameterInfo
{
    string paramLocalizedName { get; }

    int value { get; }

    /// <summary>The best that research can make of it.</summary>
    int maxValue { get; }
}
