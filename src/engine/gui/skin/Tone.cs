namespace MapRoom.Engine.Gui;

/// <summary>What a text or icon means. Its colour depends on the ground too; see "Grounds" in style.xml.</summary>
public enum Tone
{
    Main,
    Second,
    Gold,
    Own,
    Foe,
    Good,
    Warn,
    Untinted,
}
