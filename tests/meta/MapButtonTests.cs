using MapRoom.Tests.Gui;

namespace MapRoom.Tests.Meta;

[Collection("Screens")]
public sealed class MapButtonTests
{
    [Fact]
    public void Every_map_has_its_own_name()
    {
        using var windows = new TestWindows();
        windows.AddTemplate("prefabs/ui/part/map_button");

        var window = windows.Make(moreControls: """
            <Part Template="prefabs/ui/part/map_button" map="Europe" nameId="map/ID_EUROPE_MAP" />
            <Part Template="prefabs/ui/part/map_button" map="Asia" nameId="ui/ID_PAUSE" />
            """);

        Assert.Equal(["Europe", "Pause"], window.Root.GetChildren(recursive: true).OfType<TextLabel>().Select(label => label.Text));
    }
}
