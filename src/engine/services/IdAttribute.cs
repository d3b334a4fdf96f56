namespace MapRoom.Engine.Services;

/// <summary>Asks for the binding made under this id.</summary>
[AttributeUsage(AttributeTargets.Parameter)]
public sealed class IdAttribute(object id) : Attribute
{
    public object Id => id;
}
