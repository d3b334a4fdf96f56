namespace MapRoom.BattleView;

/// <summary>How one side of a border between two provinces is drawn.</summary>
public enum FrontSide
{
    /// <summary>Both provinces belong to one country, or the map has no such border.</summary>
    None = 0,

    /// <summary>Another country that may not be attacked.</summary>
    Border = 1,

    /// <summary>The user's side of a front.</summary>
    User = 2,

    /// <summary>Any other side of a front.</summary>
    Enemy = 3,
}
