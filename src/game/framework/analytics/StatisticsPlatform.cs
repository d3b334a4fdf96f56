namespace MapRoom.Framework;

/// <summary>The platform codes of the statistics service.</summary>
public enum StatisticsPlatform
{
    Android = 0,
    iOS = 1,
    MacOS = 2,
    Windows = 3,
    WebGL = 4,
    WinStore = 5,
}
