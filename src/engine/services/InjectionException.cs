namespace MapRoom.Engine.Services;

public sealed class InjectionException(string message) : Exception(message);
