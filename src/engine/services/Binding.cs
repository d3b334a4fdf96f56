namespace MapRoom.Engine.Services;

/// <summary>One class behind one or more services, with its single instance once it exists.</summary>
internal sealed class Binding(ServiceContainer owner, Type type)
{
    public ServiceContainer Owner => owner;
    public Type Type => type;
    public object? Instance { get; set; }
}
