namespace MapRoom.World;

/// <summary>Whose uniforms, icons and music a country has.</summary>
public enum TroopsSetType
{
    None = 0,
    Axis = 1,
    Allies = 2,
    Ussr = 3,
    Japan = 4,
    China = 5,
}
