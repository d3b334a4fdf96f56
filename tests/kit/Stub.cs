using System.Reflection;

namespace MapRoom.Tests.Kit;

/// <summary>
/// A stub for an interface: returns what the test configures, or the type's default, and can raise the interface's events. Refer to
/// members with nameof.
/// </summary>
public sealed class Stub<T> where T : class
{
    private readonly Dictionary<string, Delegate> _answers = [];
    private readonly Dictionary<string, Delegate?> _listeners = [];

    public Stub()
    {
        Object = DispatchProxy.Create<T, StubProxy>();
        ((StubProxy)(object)Object).Answer = Answer;
    }

    public T Object { get; }

    /// <summary>The names of the called members, in order, without reads of properties and subscriptions.</summary>
    public List<string> Calls { get; } = [];

    public Stub<T> Do(string member, Delegate answer)
    {
        _answers[member] = answer;
        return this;
    }

    public Stub<T> With<TValue>(string member, TValue value) => Do(member, () => value);

    public object? Raise(string eventName, params object?[] arguments) => _listeners.GetValueOrDefault(eventName)?.DynamicInvoke(arguments);

    private object? Answer(MethodInfo method, object?[] arguments)
    {
        var name = method.Name;
        if (method.IsSpecialName && name.StartsWith("add_", StringComparison.Ordinal))
            return _listeners[name[4..]] = Delegate.Combine(_listeners.GetValueOrDefault(name[4..]), (Delegate?)arguments[0]);
        if (method.IsSpecialName && name.StartsWith("remove_", StringComparison.Ordinal))
            return _listeners[name[7..]] = Delegate.Remove(_listeners.GetValueOrDefault(name[7..]), (Delegate?)arguments[0]);
        if (!method.IsSpecialName)
            Calls.Add(name);
        if (_answers.TryGetValue(method.IsSpecialName ? name[4..] : name, out var answer))
            return answer.DynamicInvoke(answer.Method.GetParameters().Length == 0 ? [] : arguments);
        return method.ReturnType.IsValueType && method.ReturnType != typeof(void) ? Activator.CreateInstance(method.ReturnType) : null;
    }
}
