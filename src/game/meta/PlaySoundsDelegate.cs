namespace MapRoom.Meta;

/// <summary>The cue for a sound of the menus.</summary>
public delegate void PlaySoundsDelegate();
