namespace MapRoom.Engine.Services;

/// <summary>A class bound to one or more service types, with its singleton once it exists.</summary>
internal sealed class Binding(ServiceContainer owner, Type type)
{
    public ServiceContainer Owner => owner;
    public Type Type => type;
    public object? Instance { get; set; }
}
