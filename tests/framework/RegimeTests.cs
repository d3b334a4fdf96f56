/*
 * Checks how a regime comes up: an activator runs loaders and then actions, and a chain runs start
 * actions by priority. The private classes at the end are small doubles that write to the shared
 * list _steps or add up progress. The tests compare the whole list, so a wrong order, an omission
 * and a repeat all show. xUnit makes a new instance for each test case, so the list starts empty.
 */
namespace MapRoom.Tests.Framework;

public sealed class RegimeTests
{
    private readonly List<string> _steps = [];
    private readonly Stage _stage = new(new ServiceContainer());

    [Fact]
    public void Loaders_run_one_after_another_then_the_actions_and_all_fill_their_share_of_the_bar()
    {
        var activator = new GameRegimeActivator(new Node(_stage.Root, "routines").Add<AsyncProcessor>());
        var bar = new Progress();
        foreach (var name in new[] { "first", "second", "third", "fourth" })
            activator.AddAsyncLoadedData(new AsyncLoadedDataAdapter(this, () => Load(name, bar)));
        activator.AddActivationAction(new Activation(_steps));

        // The share of 0.5 is split over four loaders, 0.125 each. A float holds these values
        // exactly, so the comparisons below need no tolerance.
        activator.ActivateRegime(bar, 0.5f, () => _steps.Add("done"));
        // Twenty frames of 0.02 make 0.4 seconds, enough for four loaders that each wait one frame
        // and then 0.03 seconds.
        for (var frame = 0; frame < 20; frame++)
            _stage.Update(0.02f);

        Assert.Equal(["first at 0", "second at 0.125", "third at 0.25", "fourth at 0.375", "action", "done"], _steps);
        Assert.Equal(0.5f, bar.Value);
    }

    [Fact]
    public void Start_actions_run_by_priority_and_wait_for_slow_ones()
    {
        var chain = new Chain();
        Action? finish = null;
        chain.AddAction(new StartAction(2, slow: null, () => _steps.Add("last")));
        chain.AddAction(new StartAction(0, slow: null, () => _steps.Add("first")));
        chain.AddAction(new StartAction(1, completed => finish = completed, () => _steps.Add("slow")));
        // It has the same priority as "first", so it would run before "slow" if Dispose did not
        // take it out of the chain.
        var gone = new StartAction(0, slow: null, () => _steps.Add("never"));
        chain.AddAction(gone);
        gone.Dispose();

        chain.RunActions();
        Assert.Equal(["first", "slow"], _steps);

        // The chain stands still until the stored callback is called, which is why "last" was
        // absent above.
        finish!();
        Assert.Equal(["first", "slow", "last"], _steps);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_start_action_that_throws_is_not_waited_for(bool hasCalledBack)
    {
        var chain = new Chain();
        chain.AddAction(new StartAction(0, slow: null, () => throw new InvalidOperationException("quick")));
        chain.AddAction(new StartAction(1, completed =>
        {
            // In this case the chain hears of the same action twice, by the callback and by the
            // exception, and must still run "last" only once.
            if (hasCalledBack)
                completed();
            throw new InvalidOperationException("slow");
        }, () => _steps.Add("slow")));
        chain.AddAction(new StartAction(2, slow: null, () => _steps.Add("last")));

        chain.RunActions();

        Assert.Equal(["slow", "last"], _steps);
    }

    private IEnumerator Load(string name, Progress bar)
    {
        _steps.Add(FormattableString.Invariant($"{name} at {bar.Value}"));
        yield return null;
        yield return new Seconds(0.03f);
    }

    private sealed class Progress : IProgressable
    {
        public float Value { get; private set; }

        public void ClearProgress() => Value = 0;

        public void IncreaseProgress(float delta) => Value += delta;
    }

    private sealed class Activation(List<string> steps) : GameRegimeSyncActivationAction
    {
        protected override void DoSyncActivation() => steps.Add("action");
    }

    private sealed class Chain : GameRegimeStartActionsChain;

    private sealed class StartAction(int order, Action<Action>? slow, Action perform) : GameRegimeStartAction<Chain>
    {
        public override int priority => order;

        public override bool asynchronous => slow != null;

        public override void Perform(GameRegimeStartActionCompletedDelegate? completedCallback)
        {
            perform();
            // The callback is used only by a slow action; for a quick one the chain must go on by
            // itself after Perform returns.
            slow?.Invoke(() => completedCallback!());
        }
    }
}
