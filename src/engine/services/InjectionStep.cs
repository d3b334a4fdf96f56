namespace MapRoom.Engine.Services;

internal sealed record InjectionStep(Type Type, Binding? Binding, bool InMethod)
{
    public override string ToString() => Type.Name + (InMethod ? " (method)" : "");
}
