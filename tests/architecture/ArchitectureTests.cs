using MapRoom.Tests.Kit;
using Mono.Cecil;

namespace MapRoom.Tests.Architecture;

public sealed class ArchitectureTests
{
    private const string Library = "a library";

    private static readonly string[] WindowLibraries = ["Microsoft.Xna", "Myra", "FontStashSharp"];
    private static readonly string[] ViewFolders = ["/views/", "/rendering/", "/framework/gui/"];

    /// <summary>Composition roots: they may know every subsystem.</summary>
    private static readonly string[] RootSuffixes = ["Installer", "Installers", "Scene", "EntryPoint", nameof(RulesCompilation)];

    /// <summary>Whom each subsystem may use besides the framework and the world. Think twice before making a row longer.</summary>
    private static readonly Dictionary<string, string[]> AllowedUses = new()
    {
        ["Framework"] = ["Profile", "Missions", "Meta"],
        ["Profile"] = [],
        ["World"] = ["Diplomacy", "Economy", "BattleView"],
        ["Diplomacy"] = ["Commands"],
        ["Commands"] = ["Diplomacy", "BattleView", "Playback"],
        ["Economy"] = ["Diplomacy", "Commands", "DiplomacyAi", "BattleView", "Playback", "Hud", "Meta"],
        ["Events"] = ["Diplomacy", "Commands", "Economy", "Playback"],
        ["DiplomacyAi"] = ["Diplomacy", "Commands", "Events", "Playback"],
        ["Ai"] = ["Commands", "Economy", "Missions", "Hud"],
        ["Missions"] = ["Profile", "Diplomacy", "Commands", "Economy", "Events", "Playback", "Hud"],
        ["Saves"] = ["Profile", "Diplomacy", "Commands", "Economy", "Events", "DiplomacyAi", "Missions", "Playback", "Hud"],
        ["BattleView"] = ["Diplomacy", "Commands", "Playback", "Hud"],
        ["Playback"] = ["Diplomacy", "Commands", "Economy", "Events", "DiplomacyAi", "Missions", "BattleView", "Hud"],
        ["Hud"] = ["Profile", "Diplomacy", "Commands", "Missions", "BattleView", "Playback"],
        ["Meta"] = ["Profile", "Missions"],
    };

    /// <summary>Thousands of turns must run headless, so the rules may reach MonoGame and Myra only through the engine.</summary>
    [Fact]
    public void Only_views_and_the_window_engine_know_the_window_library()
    {
        var users = CompiledGame.Uses.Where(use => IsOfWindowLibrary(use.Used)).Select(use => use.User).Distinct().ToArray();

        Assert.Contains(users, user => user.Name == nameof(GuiWidget));
        Assert.Empty(users.Where(user => !IsView(user)).Select(user => user.Name));
    }

    [Fact]
    public void Subsystems_use_only_those_that_they_may() => Assert.Empty(
        from use in CompiledGame.Uses
        where !IsRoot(use.User)
        where !MayUse(SubsystemOf(use.User), SubsystemOf(use.Used))
        select $"{use.User.FullName} uses {use.Used.FullName}");

    /// <summary>A use that is gone must not come back unnoticed.</summary>
    [Fact]
    public void The_list_allows_no_more_than_is_used() => Assert.Equal(
        AllowedUses.SelectMany(row => row.Value, (row, used) => $"{row.Key} uses {used}").Order(),
        CompiledGame.Uses.Where(use => !IsRoot(use.User)).Select(use => (User: SubsystemOf(use.User), Used: SubsystemOf(use.Used)))
            .Where(use => !IsCommon(use.User, use.Used)).Select(use => $"{use.User} uses {use.Used}").Distinct().Order());

    /// <summary>dotnet format does not wrap lines, so it cannot check this.</summary>
    [Fact]
    public void Lines_stay_within_140_columns() => Assert.Empty(
        from file in Directory.EnumerateFiles(Path.Combine(Folders.Content, ".."), "*.cs", SearchOption.AllDirectories)
        where !file.Split(Path.DirectorySeparatorChar).Contains("obj")
        from line in File.ReadLines(file).Index()
        where line.Item.Length > 140
        select $"{Path.GetFileName(file)}, line {line.Index + 1}");

    private static string SubsystemOf(TypeReference type) => type.Namespace.Split('.') is ["MapRoom", var name, ..] ? name : Library;

    private static bool IsRoot(TypeDefinition type) =>
        RootSuffixes.Any(suffix => type.Name.EndsWith(suffix, StringComparison.Ordinal));

    private static bool MayUse(string user, string used) => IsCommon(user, used) || AllowedUses[user].Contains(used);

    private static bool IsCommon(string user, string used) => used == user || used is Library or "Engine" or "Framework" or "World";

    private static bool IsOfWindowLibrary(TypeReference type) =>
        WindowLibraries.Any(library => type.Namespace.StartsWith(library, StringComparison.Ordinal));

    private static bool IsView(TypeDefinition type) => CompiledGame.FilesOf(type).Any(file => ViewFolders.Any(file.Contains));
}
