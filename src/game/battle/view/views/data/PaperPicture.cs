namespace MapRoom.BattleView;

/// <summary>The land's paper: a coarse picture of its colours (red, green and blue behind each other) and a fine one of the light on the relief.</summary>
public sealed record PaperPicture(short[] colours, short[] light)
{
    public const int ColourWidth = 1024, LightWidth = 2048;
}
