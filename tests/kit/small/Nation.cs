namespace MapRoom.Tests.Kit;

/// <summary>The countries of the small battle. The user leads the Reds.</summary>
public static class Nation
{
    public const int Neutral = 0;
    public const int Ocean = 1;
    public const int Red = 2;
    public const int Blue = 3;
    public const int Green = 4;
    public const int Guerrillas = 100;
}
