namespace MapRoom.Framework;

public sealed class GuiException(string message) : Exception(message);
