using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Gui;

[Collection("Screens")]
public sealed class TemplatesTests
{
    /// <summary>Catches a misspelt name, a missing control or an unknown sprite before a player does.</summary>
    [Fact]
    public void Every_template_can_be_built()
    {
        var content = new ContentFolder(Folders.Content);
        var texts = new TextBook(content);
        texts.SetLanguage("en");
        using var screen = new GuiScreen(new Screen(1280, 720, device: null), content, texts, new InputService());
        var templates = new ViewTemplates(content, typeof(View).Assembly, typeof(GuiWidget).Assembly);
        var root = new Node(new Stage(new ServiceContainer()), "test");
        var faults = new List<string>();
        foreach (var address in content.List("prefab", ".xml"))
            if (Record.Exception(() => templates.Get(address).Create(root)) is { } fault)
                faults.Add(fault.Message);

        Assert.True(faults.Count == 0, string.Join(Environment.NewLine, faults));
    }
}
