namespace MapRoom.World;

/// <summary>One row of the details. Both texts are translated and formatted.</summary>
public interface IParameterDetailedInfo
{
    string parameterName { get; }

    string parameterValue { get; }
}
