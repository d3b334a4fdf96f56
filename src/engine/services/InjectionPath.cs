namespace MapRoom.Engine.Services;

/// <summary>The chain of objects being resolved. It detects dependency cycles and names the chain in errors.</summary>
internal sealed class InjectionPath
{
    private readonly List<InjectionStep> _steps = [];

    /// <summary>A dependency cycle is allowed if it goes through an [Inject] method, whose object already exists.</summary>
    public bool IsClosedBy(Binding binding) =>
        _steps.FindLastIndex(step => step.Binding == binding) > _steps.FindLastIndex(step => step.InMethod);

    public void Enter(InjectionStep step) => _steps.Add(step);

    public void Leave() => _steps.RemoveAt(_steps.Count - 1);

    public InjectionException Error(string what) =>
        new(_steps.Count == 0 ? what : $"{what}: {string.Join(" -> ", _steps)}");
}
