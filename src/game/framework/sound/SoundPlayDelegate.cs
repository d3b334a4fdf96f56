namespace MapRoom.Framework;

public delegate void SoundPlayDelegate();
