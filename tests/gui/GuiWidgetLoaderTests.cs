using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Gui;

[Collection("Screens")]
public sealed class GuiWidgetLoaderTests
{
    [Fact]
    public void A_window_whose_initialization_throws_ends_the_wait()
    {
        using var windows = new TestWindows();
        var below = windows.Open();
        var template = windows.WriteTemplate(nameof(FailingWindow));
        var asset = new Stub<IAssetEntity<Template>>().With(nameof(IAssetEntity<>.obj), template);
        var assets = new Stub<IAssetsContainer>().Do(nameof(IAssetsContainer.LoadAssetAsync), (string _) => asset.Object);
        var failures = 0;
        new GuiWidgetLoader(windows.Engine, assets.Object)
            .LoadWidget<FailingWindow>("window", lockUserInput: true, _ => Assert.Fail("It is half built"), () => failures++);
        Assert.IsType<WaitDialog>(windows.Engine.topMostWidget);

        var error = Assert.ThrowsAny<Exception>(() => asset.Raise(nameof(IAssetEntity<>.OnLoaded), template));
        windows.Pass();

        Assert.Equal(("initialization", 1), (error.GetBaseException().Message, failures));
        Assert.Same(below, windows.Engine.topMostWidget);
        Assert.Contains(nameof(IAssetEntity<>.Release), asset.Calls);
    }

    public sealed class FailingWindow : GuiWidget
    {
        public override void DoAsyncInitialization(IAssetsContainer assetsContainer, Action completedCallback) =>
            throw new InvalidOperationException("initialization");
    }
}
