/*
 * Keeps the window library out of the rules by comparing two sets of names: the source files that
 * may use it, found by folder, and the types of the game's assembly that do use it, found by
 * reflection. Any type in the second set but not in the first fails the test. The two sets meet by
 * name, so a type that uses the library must lie in a file named after its outermost type.
 */
using System.Reflection;
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Framework;

public sealed class WindowLibraryTests
{
    private const BindingFlags Declared =
        BindingFlags.Instance | BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    private static readonly string[] Libraries = ["Microsoft.Xna", "Myra", "FontStashSharp"];

    /// <summary>Thousands of turns must run without a window, so rules speak of it only through the engine.</summary>
    [Fact]
    public void Only_views_and_the_window_engine_know_the_window_library()
    {
        var source = Path.Combine(Folders.Content, "..", "src", "game");
        // The leading slash lets a folder directly under the source root match "/views/" as well,
        // while the gui folder counts only at the root.
        var allowed = Directory.EnumerateFiles(source, "*.cs", SearchOption.AllDirectories)
            .Where(file => $"/{Path.GetRelativePath(source, file).Replace('\\', '/')}" is var name && (name.Contains("/views/") || name.Contains("/rendering/") || name.StartsWith("/framework/gui/", StringComparison.Ordinal)))
            .Select(Path.GetFileNameWithoutExtension).ToHashSet();
        var knowing = typeof(GameRun).Assembly.GetTypes().Where(type => FindTypesIn(type).Any(IsOfLibrary)).Select(NameOfFile).ToHashSet();

        // Guards against a search that finds nothing, with which the next check would pass without
        // proving anything.
        Assert.Contains(nameof(GuiWidget), knowing);
        Assert.Empty(knowing.Except(allowed));
    }

    /// <summary>
    /// DeclaredOnly leaves out inherited members, so a widget is not blamed for what its base class
    /// declares. GetMethods lacks constructors, so parameters and locals are taken from all
    /// MethodBase members; abstract methods have no body and add no locals.
    /// </summary>
    private static IEnumerable<Type?> FindTypesIn(Type type) =>
    [
        type.BaseType,
        .. type.GetFields(Declared).Select(field => field.FieldType),
        .. type.GetMethods(Declared).Select(method => method.ReturnType),
        .. type.GetMembers(Declared).OfType<MethodBase>().SelectMany(method =>
            method.GetParameters().Select(parameter => parameter.ParameterType)
                .Concat(method.GetMethodBody()?.LocalVariables.Select(local => local.LocalType) ?? [])),
    ];

    /// <summary>
    /// Looks through arrays, references and generic arguments, so a list of arrays of a library
    /// type is found too. Null ends the recursion and also stands for the missing base type of an
    /// interface.
    /// </summary>
    private static bool IsOfLibrary(Type? type) => type != null
        && (IsOfLibrary(type.GetElementType()) || type.GenericTypeArguments.Any(IsOfLibrary)
            || Libraries.Any(library => type.Namespace?.StartsWith(library, StringComparison.Ordinal) == true));

    /// <summary>
    /// A nested type counts for its outermost one, and the arity is cut off: a generic type named
    /// Pool`1 gives Pool.
    /// </summary>
    private static string NameOfFile(Type type) => type.DeclaringType is { } outer ? NameOfFile(outer) : type.Name.Split('`')[0];
}
