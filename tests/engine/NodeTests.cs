using System.Collections;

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
