namespace MapRoom.Tests.Engine;

public sealed class ServiceContainerTests
{
    [Fact]
    public void Eager_services_come_in_binding_order_each_after_what_it_needs()
    {
        var order = new List<string>();
        var container = new ServiceContainer();
        container.BindInstance(order);
        container.BindSelf<NeedsSecond>(eager: true);
        container.BindSelf<Second>(eager: true);

        container.CreateEagerServices();

        Assert.Equal(["Second", "NeedsSecond"], order);
    }

    [Fact]
    public void A_circle_through_an_injection_method_is_resolved()
    {
        var container = new ServiceContainer();
        container.BindSelf<Left>();
        container.BindSelf<Right>();

        var left = container.Resolve<Left>();

        Assert.Same(left, left.Right!.Left);
    }

    [Fact]
    public void A_missing_service_names_the_chain_that_wants_it()
    {
        var container = new ServiceContainer();
        container.BindSelf<NeedsSecond>();

        var error = Assert.Throws<InjectionException>(() => container.Resolve<NeedsSecond>());

        Assert.Contains("Second", error.Message, StringComparison.Ordinal);
        Assert.Contains("NeedsSecond", error.Message, StringComparison.Ordinal);
    }

    [Fact]
    public void A_child_is_disposed_with_its_parent_last_created_first_though_one_throws()
    {
        var order = new List<string>();
        var parent = new ServiceContainer();
        parent.BindInstance(order);
        parent.BindSelf<Parting>(eager: true);
        parent.CreateEagerServices();
        var child = new ServiceContainer(parent);
        child.BindSelf<ChildParting>(eager: true);
        child.CreateEagerServices();

        parent.Dispose();

        Assert.Equal(["ChildParting", "Parting"], order);
    }

    private sealed class NeedsSecond
    {
        public NeedsSecond(Second second, List<string> order) => order.Add(second == null ? "none" : nameof(NeedsSecond));
    }

    private sealed class Second
    {
        public Second(List<string> order) => order.Add(nameof(Second));
    }

    private sealed class Left(Right right)
    {
        public Right? Right => right;
    }

    private sealed class Right
    {
        public Left? Left { get; private set; }

        [Inject]
        public void Construct(Left left) => Left = left;
    }

    private class Parting(List<string> order) : IDisposable
    {
        public virtual void Dispose() => order.Add(GetType().Name);
    }

    private sealed class ChildParting(List<string> order) : Parting(order)
    {
        public override void Dispose()
        {
            base.Dispose();
            throw new InvalidOperationException("parting");
        }
    }
}
