namespace MapRoom.Playback;

public sealed class BattleSoundsInitializer() : SoundBankInitializer("audio/sounds/groups/battle");
