using System.Numerics;
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Gui;

public sealed class TouchableViewTests
{
    private sealed class Touched : TouchableView<string>
    {
        protected override string touchable => "it";

        public void Release() => Touch();
    }

    /// <summary>In slow frames the first click has been reported by the time the second one leaves the queue.</summary>
    [Theory]
    [InlineData(1, 12, "double")]
    [InlineData(1, 18, "single single")]
    [InlineData(12, 6, "single double")]
    [InlineData(30, 12, "single double")]
    [InlineData(12, 48, "single single")]
    public void Two_clicks_are_one_double_click_when_the_second_comes_soon(int ticksInFrame, int ticksBetween, string expected)
    {
        const int FirstClick = 25;
        var frames = new Frames();
        var input = new InputService();
        var heard = new List<string>();
        frames.Stage.Services.BindInstance(input);
        var view = new Node(frames.Stage.Root, "view").Add(new Touched());
        view.OnClicked += _ => heard.Add("single");
        view.OnDoubleClicked += _ => heard.Add("double");

        for (var tick = 1; tick <= 180; tick++)
        {
            if (tick == FirstClick || tick == FirstClick + ticksBetween)
            {
                input.Change(MouseButton.Left, isDown: true, Vector2.Zero);
                input.Change(MouseButton.Left, isDown: false, Vector2.Zero);
            }
            if (tick % ticksInFrame == 0)
                RunFrame();
        }

        Assert.Equal(expected, string.Join(' ', heard));

        void RunFrame()
        {
            var wasDown = input.IsDown(MouseButton.Left);
            input.BeginFrame(ticksInFrame / 60f);
            frames.Run(ticksInFrame);
            if (wasDown && !input.IsDown(MouseButton.Left))
                view.Release();
        }
    }
}
