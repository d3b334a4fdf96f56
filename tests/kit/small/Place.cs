namespace MapRoom.Tests.Kit;

/// <summary>
/// The provinces of the small battle, two world units apart. The Reds' and the Blues' ports are joined by a sea route
/// that the owner of the middle sea can close.
/// <code>
/// RedPort     RedCapital  RedBorder  BlueBorder   BlueCapital  BluePort
/// WestSea     ~           Marsh      GreenCapital GreenPort    EastSea
/// ~           MiddleSea   ~          ~            ~            ~
/// </code>
/// </summary>
public static class Place
{
    public const int RedPort = 1;
    public const int RedCapital = 2;
    public const int RedBorder = 3;
    public const int BlueBorder = 4;
    public const int BlueCapital = 5;
    public const int BluePort = 6;
    public const int Marsh = 7;
    public const int GreenCapital = 8;
    public const int GreenPort = 9;
    public const int WestSea = 10;
    public const int MiddleSea = 11;
    public const int EastSea = 12;
}
