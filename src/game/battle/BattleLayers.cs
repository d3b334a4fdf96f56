namespace MapRoom.World;

/// <summary>What a battle can be built without. The game has all layers; tests and measurements take those they need.</summary>
[Flags]
public enum BattleLayers
{
    /// <summary>The world and its rules. They run without any other layer.</summary>
    Rules = 1,

    /// <summary>Without this layer computer players do nothing.</summary>
    Computers = 2,

    StartBonus = 4,

    /// <summary>Missions and the saved battle.</summary>
    Progress = 8,

    /// <summary>The map, its camera and its input.</summary>
    Picture = 16,

    /// <summary>Windows, playback and sounds.</summary>
    Hud = 32,

    /// <summary>Without this layer only the user changes relations, and nobody makes him offers.</summary>
    ComputersDiplomacy = 64,

    All = Rules | Computers | StartBonus | Progress | Picture | Hud | ComputersDiplomacy,
}
