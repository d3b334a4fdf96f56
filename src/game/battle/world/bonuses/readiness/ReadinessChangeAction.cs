namespace MapRoom.World;

/// <summary>What raises or lowers a country's war readiness.</summary>
public enum ReadinessChangeAction
{
    CaptureProvince = 0,
    CaptureKeyProvince = 1,
    LostProvince = 2,
    LostKeyProvince = 3,
    ImportantVictory = 4,
    ImportantDefeat = 5,
    Blow = 6,
    EnemyDefeat = 7,
    StartWar = 8,
    StartAlliance = 9,
}
