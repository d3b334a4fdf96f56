namespace MapRoom.Meta;

public sealed record MapSettings(string name, bool unlockedByDefault, bool available);
