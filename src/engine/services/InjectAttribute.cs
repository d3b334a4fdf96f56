namespace MapRoom.Engine.Services;

/// <summary>A public method that the container calls once, right after the constructor.</summary>
[AttributeUsage(AttributeTargets.Method)]
public sealed class InjectAttribute : Attribute;
