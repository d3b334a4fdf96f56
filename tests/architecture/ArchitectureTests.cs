using Mono.Cecil;

namespace MapRoom.Tests.Architecture;

public sealed class ArchitectureTests
{
    private static readonly string[] WindowLibraries = ["Microsoft.Xna", "Myra", "FontStashSharp"];
    private static readonly string[] ViewFolders = ["/views/", "/rendering/", "/framework/gui/"];

    /// <summary>Thousands of turns must run headless, so the rules may reach MonoGame and Myra only through the engine.</summary>
    [Fact]
    public void Only_views_and_the_window_engine_know_the_window_library()
    {
        var users = CompiledGame.Uses.Where(use => IsOfWindowLibrary(use.Used)).Select(use => use.User).Distinct().ToArray();

        Assert.Contains(users, user => user.Name == nameof(GuiWidget));
        Assert.Empty(users.Where(user => !IsView(user)).Select(user => user.Name));
    }

    private static bool IsOfWindowLibrary(TypeReference type) =>
        WindowLibraries.Any(library => type.Namespace.StartsWith(library, StringComparison.Ordinal));

    private static bool IsView(TypeDefinition type) => CompiledGame.FilesOf(type).Any(file => ViewFolders.Any(file.Contains));
}
