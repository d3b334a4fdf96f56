namespace MapRoom.Playback;

internal sealed record NotificationInfo(
    int id, string headerId, string description, int notificationTurnNumber, NotificationImportanceType isImportant, string soundName)
    : INotificationInfo
{
    public const int LeastSavedBytes = 2 * sizeof(int) + 5;

    public bool isRead { get; set; }

    public static NotificationInfo ReadFrom(BinaryReader reader)
    {
        var id = reader.ReadInt32();
        var headerId = reader.ReadString();
        var description = ReadOptional(reader);
        var turnNumber = reader.ReadInt32();
        var importance = ReadImportance(reader);
        var isRead = reader.ReadBoolean();
        return new NotificationInfo(id, headerId, description, turnNumber, importance, ReadOptional(reader)) { isRead = isRead };
    }

    public void WriteTo(BinaryWriter writer)
    {
        writer.Write(id);
        writer.Write(headerId);
        WriteOptional(writer, description);
        writer.Write(notificationTurnNumber);
        writer.Write(isImportant.ToString());
        writer.Write(isRead);
        WriteOptional(writer, soundName);
    }

    /// <summary>Enum.Parse alone would also take numbers and lists of names.</summary>
    private static NotificationImportanceType ReadImportance(BinaryReader reader)
    {
        var name = reader.ReadString();
        return Enum.IsDefined(typeof(NotificationImportanceType), name)
            ? Enum.Parse<NotificationImportanceType>(name)
            : throw new InvalidDataException($"«{name}» is not a valid notification importance");
    }

    private static string ReadOptional(BinaryReader reader) => reader.ReadBoolean() ? reader.ReadString() : "";

    private static void WriteOptional(BinaryWriter writer, string text)
    {
        var hasText = !string.IsNullOrEmpty(text);
        writer.Write(hasText);
        if (hasText)
            writer.Write(text);
    }
}
