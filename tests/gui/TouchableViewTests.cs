using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Gui;

public sealed class TouchableViewTests
{
    private sealed class Touched : TouchableView<string>
    {
        protected override string touchable => "it";

        public void Release() => Touch();
    }

    [Theory]
    [InlineData(0.2f, "double")]
    [InlineData(0.3f, "single single")]
    public void Two_clicks_are_one_double_click_when_the_second_comes_soon(float pause, string expected)
    {
        var (frames, heard) = (new Frames(), new List<string>());
        var view = new Node(frames.Stage.Root, "view").Add(new Touched());
        view.OnClicked += _ => heard.Add("single");
        view.OnDoubleClicked += _ => heard.Add("double");

        view.Release();
        frames.Run((int)(pause * 60));
        view.Release();
        frames.Run(30);

        Assert.Equal(expected, string.Join(' ', heard));
    }
}
