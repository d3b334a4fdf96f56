using System.Reflection;
using MapRoom.Engine.Logging;

namespace MapRoom.Engine.Services;

/// <summary>The dependency-injection container of one scene. What is not bound here is resolved from the parent. Not thread-safe.</summary>
public sealed class ServiceContainer : IDisposable
{
    private readonly ServiceContainer? _parent;
    private readonly Dictionary<Type, List<Binding>> _bindings = [];
    private readonly List<Binding> _eager = [];
    private readonly List<IDisposable> _owned = [];
    private readonly InjectionPath _path;

    public ServiceContainer(ServiceContainer? parent = null)
    {
        _parent = parent;
        _path = parent?._path ?? new InjectionPath();
        _parent?._owned.Add(this);
        BindInstance(this);
    }

    /// <summary>Creates the eager singletons in binding order, each after its dependencies.</summary>
    public void CreateEagerServices()
    {
        for (var i = 0; i < _eager.Count; i++)
            Get(_eager[i]);
        _eager.Clear();
    }

    /// <summary>Binds a singleton to an interface.</summary>
    public void Bind<TService, TClass>(bool eager = false) where TClass : class, TService =>
        Bind(typeof(TClass), [typeof(TService)], eager);

    /// <summary>Binds a singleton to its own type.</summary>
    public void BindSelf<TClass>(bool eager = false) where TClass : class =>
        Bind(typeof(TClass), [typeof(TClass)], eager);

    /// <summary>Binds one singleton to all its interfaces and, optionally, its own type.</summary>
    public void BindInterfaces<TClass>(bool andSelf = false, bool eager = false) where TClass : class
    {
        var services = typeof(TClass).GetInterfaces().Where(service => service != typeof(IDisposable));
        Bind(typeof(TClass), andSelf ? services.Append(typeof(TClass)) : services, eager);
    }

    /// <summary>Binds an existing object, which is neither injected nor disposed. Allowed at any time.</summary>
    public void BindInstance<TService>(TService instance) where TService : class =>
        Add(typeof(TService), new Binding(this, instance.GetType()) { Instance = instance });

    public T Resolve<T>() => (T)(Find(typeof(T)) ?? throw _path.Error($"Nothing is bound to {typeof(T)}"));

    /// <summary>What is bound to the service in this scene alone, not in its parent.</summary>
    public IReadOnlyList<T> ResolveOwn<T>() =>
        _bindings.TryGetValue(typeof(T), out var own) ? [.. own.Select(binding => (T)Get(binding))] : [];

    /// <summary>Every service of this scene once, whatever it is bound as.</summary>
    public IReadOnlyList<object> ResolveAllOwn() => [.. _bindings.Values.SelectMany(static own => own).ToArray().Select(Get).Distinct()];

    /// <summary>Creates a transient object that the caller owns. Given arguments are matched by type; the rest are injected.</summary>
    public T Create<T>(params object[] given) where T : class => (T)Create(typeof(T), given);

    public object Create(Type type, params object[] given)
    {
        var rest = given.ToList();
        var made = Construct(type, binding: null, rest);
        return rest.Count == 0 ? made : throw _path.Error($"{type.Name} takes no {rest[0].GetType().Name}");
    }

    /// <summary>Calls the [Inject] methods of an existing object.</summary>
    public void Inject(object instance) => Inject(instance, given: null);

    /// <summary>Disposes child containers, then the singletons created here in reverse order.</summary>
    public void Dispose()
    {
        _parent?._owned.Remove(this);
        foreach (var child in _owned.OfType<ServiceContainer>().Reverse().ToArray())
            child.Dispose();
        while (_owned.Count > 0)
        {
            var last = _owned[^1];
            _owned.RemoveAt(_owned.Count - 1);
            Failsafe.Run(last.GetType().Name, last.Dispose);
        }
    }

    private void Bind(Type type, IEnumerable<Type> services, bool eager)
    {
        var binding = new Binding(this, type);
        foreach (var service in services)
            Add(service, binding);
        if (eager)
            _eager.Add(binding);
    }

    private void Add(Type service, Binding binding)
    {
        if (!_bindings.TryGetValue(service, out var list))
            _bindings[service] = list = [];
        list.Add(binding);
    }

    private object? Find(Type service)
    {
        if (Bindings(service) is { } found)
            return found.Count == 1 ? Get(found[0]) : throw _path.Error($"{found.Count} bindings of {service}");
        return IsList(service) ? FindAll(service.GenericTypeArguments[0]) : null;
    }

    private static bool IsList(Type service) => service.IsGenericType
        && (service.GetGenericTypeDefinition() == typeof(IReadOnlyList<>) || service.GetGenericTypeDefinition() == typeof(IEnumerable<>));

    private Array FindAll(Type element)
    {
        var bindings = Bindings(element) ?? [];
        var items = Array.CreateInstance(element, bindings.Count);
        for (var i = 0; i < items.Length; i++)
            items.SetValue(Get(bindings[i]), i);
        return items;
    }

    private List<Binding>? Bindings(Type service) => _bindings.GetValueOrDefault(service) ?? _parent?.Bindings(service);

    private static object Get(Binding binding) =>
        binding.Instance ?? binding.Owner.Construct(binding.Type, binding, given: null);

    private object Construct(Type type, Binding? binding, List<object>? given)
    {
        var isCycle = binding != null && _path.IsClosedBy(binding);
        _path.Enter(new InjectionStep(type, binding, InMethod: false));
        try
        {
            return isCycle ? throw _path.Error("Dependency cycle between constructors") : Make(type, binding, given);
        }
        finally
        {
            _path.Leave();
        }
    }

    private object Make(Type type, Binding? binding, List<object>? given)
    {
        var plan = InjectionPlan.Of(type);
        if (plan.Constructor == null)
            throw _path.Error("A class needs exactly one public constructor");
        var arguments = Arguments(plan.Parameters, given);
        if (binding?.Instance is { } made) // created meanwhile by an [Inject] method in a dependency cycle
            return made;
        var instance = plan.Constructor.Invoke(arguments.AsSpan());
        if (binding == null)
            Inject(instance, given);
        else
            Keep(instance, binding);
        return instance;
    }

    private void Keep(object instance, Binding binding)
    {
        binding.Instance = instance;
        if (instance is IDisposable disposable)
            _owned.Add(disposable);
        try
        {
            Inject(instance, given: null);
        }
        catch
        {
            binding.Instance = null; // never hand out half-injected objects
            throw;
        }
    }

    private void Inject(object instance, List<object>? given)
    {
        var methods = InjectionPlan.Of(instance.GetType()).Methods;
        if (methods.Length == 0)
            return;
        _path.Enter(new InjectionStep(instance.GetType(), Binding: null, InMethod: true));
        try
        {
            // Resolve all arguments first, so that the dependencies' [Inject] methods run before this object's.
            var arguments = Array.ConvertAll(methods, method => Arguments(method.Parameters, given));
            for (var i = 0; i < methods.Length; i++)
                methods[i].Invoker.Invoke(instance, arguments[i].AsSpan());
        }
        finally
        {
            _path.Leave();
        }
    }

    private object?[] Arguments(ParameterInfo[] parameters, List<object>? given) =>
        Array.ConvertAll(parameters, parameter => Given(parameter, given) ?? Injected(parameter));

    private static object? Given(ParameterInfo parameter, List<object>? given)
    {
        var index = given?.FindIndex(parameter.ParameterType.IsInstanceOfType) ?? -1;
        if (index < 0)
            return null;
        var argument = given![index];
        given.RemoveAt(index);
        return argument;
    }

    private object? Injected(ParameterInfo parameter)
    {
        if (Find(parameter.ParameterType) is { } found)
            return found;
        return parameter.HasDefaultValue
            ? parameter.DefaultValue
            : throw _path.Error($"Nothing is bound to {parameter.ParameterType}, parameter '{parameter.Name}'");
    }
}
