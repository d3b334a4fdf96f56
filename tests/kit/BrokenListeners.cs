using System.Linq.Expressions;
using System.Reflection;

namespace MapRoom.Tests.Kit;

/// <summary>
/// Lets the first listener of a battle's events throw, so that the others do not hear of them. Each event fails once, and only one
/// for each call of <see cref="BreakNext"/>.
/// </summary>
public sealed class BrokenListeners
{
    private const BindingFlags Declared = BindingFlags.DeclaredOnly | BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    private readonly List<string> _broken = [];
    private bool _isDue;

    public BrokenListeners(ServiceContainer services)
    {
        foreach (var service in services.ResolveAllOwn())
            for (var type = service.GetType(); type != null; type = type.BaseType)
                foreach (var field in type.GetEvents(Declared).Select(raised => type.GetField(raised.Name, Declared)).OfType<FieldInfo>())
                    PutFirst(service, field);
    }

    /// <summary>Which events have failed, in their order.</summary>
    public IReadOnlyList<string> Broken => _broken;

    /// <summary>The next event that is raised and has not failed before will.</summary>
    public void BreakNext() => _isDue = true;

    private void PutFirst(object service, FieldInfo field)
    {
        if (field.GetValue(service) is not Delegate others)
            return;
        var name = $"{service.GetType().Name}.{field.Name}";
        field.SetValue(service, Delegate.Combine(CreateListener(field.FieldType, () => Hear(name)), others));
    }

    private static Delegate CreateListener(Type type, Action hear)
    {
        var method = type.GetMethod(nameof(Action.Invoke))!;
        var parameters = method.GetParameters().Select(parameter => Expression.Parameter(parameter.ParameterType));
        var body = Expression.Block(Expression.Invoke(Expression.Constant(hear)), Expression.Default(method.ReturnType));
        return Expression.Lambda(type, body, parameters).Compile(preferInterpretation: true);
    }

    private void Hear(string name)
    {
        if (!_isDue || _broken.Contains(name))
            return;
        _isDue = false;
        _broken.Add(name);
        throw new InvalidOperationException($"{nameof(BrokenListeners)}: {name}");
    }
}
