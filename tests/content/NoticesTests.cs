using System.Text.Json;
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Content;

public sealed class NoticesTests
{
    [Fact]
    public void Every_published_package_stands_with_its_version_in_the_notices()
    {
        using var built = JsonDocument.Parse(File.ReadAllText(GameProcess.Program + ".deps.json"));
        var notices = File.ReadAllLines(Path.Combine(Folders.Content, "licences", "THIRD-PARTY.md"));

        var packages = built.RootElement.GetProperty("libraries").EnumerateObject()
            .Where(library => library.Value.GetProperty("type").GetString() == "package")
            .Select(library => library.Name.Split('/')).ToArray();

        Assert.NotEmpty(packages);
        Assert.All(packages, package => Assert.Contains(notices, line =>
            line.StartsWith($"| {package[0]}", StringComparison.Ordinal) && line.Contains($" {package[1]} ", StringComparison.Ordinal)));
    }
}
