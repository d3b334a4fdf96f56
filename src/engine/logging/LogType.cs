namespace MapRoom.Engine.Logging;

/// <summary>How serious an entry of the log is.</summary>
public enum LogType
{
    Message,
    Warning,
    Error,
    Exception,
}
