namespace MapRoom.Meta;

public sealed class MetaSoundsInitializer() : SoundBankInitializer("audio/sounds/groups/meta");
