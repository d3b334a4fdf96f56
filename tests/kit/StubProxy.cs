using System.Reflection;

namespace MapRoom.Tests.Kit;

/// <summary>What the runtime derives the stand-ins from.</summary>
public class StubProxy : DispatchProxy
{
    internal Func<MethodInfo, object?[], object?> Answer { get; set; } = null!;

    protected override object? Invoke(MethodInfo? targetMethod, object?[]? args) => Answer(targetMethod!, args ?? []);
}
