using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Engine;

public sealed class NodeTests
{
    /// <summary>Otherwise a scene would play on after its end, with the services of the next one.</summary>
    [Fact]
    public void What_a_component_starts_at_its_end_or_later_never_runs()
    {
        var stage = new Stage(new ServiceContainer());
        var steps = new List<string>();
        var node = new Node(stage.Root, "node");
        var component = node.Add(new LateStarter(steps));
        stage.Update(0.1f);
        Assert.Equal(["update"], steps);

        node.Destroy();
        component.StartAll();
        for (var frame = 0; frame < 3; frame++)
        {
            stage.Update(0.1f);
            stage.FinishFrame();
        }

        Assert.Equal(["update"], steps);
    }

    [Fact]
    public void A_component_that_throws_at_its_end_keeps_nothing_else_from_ending()
    {
        using var errors = new LoggedErrors();
        var stage = new Stage(new ServiceContainer());
        var node = new Node(stage.Root, "node");
        var child = new Node(node, "child");
        child.Add(new BrokenEnd());

        node.Destroy();

        Assert.Equal((true, true, 1), (node.IsDestroyed, child.IsDestroyed, errors.All.Count));
    }

    private sealed class BrokenEnd : Component
    {
        protected override void OnDestroyed() => throw new InvalidOperationException("the end");
    }

    private sealed class LateStarter(List<string> steps) : Component, IUpdatable
    {
        public void Update(float seconds) => steps.Add("update");

        public void StartAll()
        {
            StartRoutine(Step());
            StartTween(new Pause(0.1f)).Then(() => steps.Add("tween"));
            new Node(Node, "child").Add(new LateStarter(steps));
        }

        protected override void OnDisabled() => StartAll();

        private IEnumerator Step()
        {
            steps.Add("routine");
            yield return null;
        }
    }
}
