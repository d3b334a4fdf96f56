namespace MapRoom.BattleView;

/// <summary>How the signs of provinces are shown.</summary>
public enum ProvinceIconsMode
{
    Hidden = 0,
    Flat = 1,
    Landscape3D = 2,
}
