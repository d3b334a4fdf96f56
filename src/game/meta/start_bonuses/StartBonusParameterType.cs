namespace MapRoom.Meta;

/// <summary>How a bonus shows its number.</summary>
public enum StartBonusParameterType
{
    Roman = 0,
    Arabic = 1,
    None = 2,
}
