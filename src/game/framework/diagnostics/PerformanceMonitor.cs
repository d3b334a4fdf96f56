namespace MapRoom.Framework;

/// <summary>Holds the template of a performance overlay for a test build. It shows nothing by itself.</summary>
public sealed class PerformanceMonitor(Template template) : BaseBehaviour
{
    public Template template { get; } = template;
}
