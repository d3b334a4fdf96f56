namespace MapRoom.Engine.Services;

/// <summary>What is being made right now, and for whom: it tells circles apart and names the chain in errors.</summary>
internal sealed class InjectionPath
{
    private readonly List<InjectionStep> _steps = [];

    /// <summary>A circle is fine if it passes an injection method: that object exists already, so each round gets further.</summary>
    public bool IsClosedBy(Binding binding) =>
        _steps.FindLastIndex(step => step.Binding == binding) > _steps.FindLastIndex(step => step.InMethod);

    public void Enter(InjectionStep step) => _steps.Add(step);

    public void Leave() => _steps.RemoveAt(_steps.Count - 1);

    public InjectionException Error(string what) =>
        new(_steps.Count == 0 ? what : $"{what}: {string.Join(" -> ", _steps)}");
}
