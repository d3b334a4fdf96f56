using System.Reflection;

namespace MapRoom.Tests.Kit;

/// <summary>The base class from which DispatchProxy generates the stubs.</summary>
public class StubProxy : DispatchProxy
{
    internal Func<MethodInfo, object?[], object?> Answer { get; set; } = null!;

    protected override object? Invoke(MethodInfo? targetMethod, object?[]? args) => Answer(targetMethod!, args ?? []);
}
