using System.Collections.Concurrent;
using System.Reflection;

namespace MapRoom.Engine.Services;

/// <summary>A class's constructor and [Inject] methods, cached from reflection.</summary>
internal sealed class InjectionPlan
{
    private static readonly ConcurrentDictionary<Type, InjectionPlan> Plans = new();

    private InjectionPlan(Type type)
    {
        if (type is { IsAbstract: false } && type.GetConstructors() is [var only])
        {
            Constructor = ConstructorInvoker.Create(only);
            Parameters = only.GetParameters();
        }
        Methods = [.. type.GetMethods()
            .Where(method => method.IsDefined(typeof(InjectAttribute), inherit: true))
            .OrderBy(method => Depth(method.GetBaseDefinition().DeclaringType)).ThenBy(method => method.MetadataToken)
            .Select(method => new InjectionMethod(MethodInvoker.Create(method), method.GetParameters()))];
    }

    public ConstructorInvoker? Constructor { get; }
    public ParameterInfo[] Parameters { get; } = [];
    public InjectionMethod[] Methods { get; }

    public static InjectionPlan Of(Type type) => Plans.GetOrAdd(type, known => new InjectionPlan(known));

    private static int Depth(Type? type) => type == null ? 0 : 1 + Depth(type.BaseType);
}
