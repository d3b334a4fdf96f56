/*
 * Reads the string literals from the metadata of the assemblies that hold BaseObject and Stage,
 * once, and keeps them in All.
 */
using System.Reflection.Metadata;
using System.Reflection.Metadata.Ecma335;
using System.Reflection.PortableExecutable;

namespace MapRoom.ContentCheck;

/// <summary>All string literals of the game's compiled assemblies.</summary>
internal static class CodeLiterals
{
    public static IReadOnlyList<string> All { get; } =
        [.. new[] { typeof(BaseObject), typeof(Stage) }.SelectMany(type => Read(type.Assembly.Location))];

    private static List<string> Read(string file)
    {
        using var assembly = new PEReader(File.OpenRead(file));
        var metadata = assembly.GetMetadataReader();
        var literals = new List<string>();
        // Offset 0 of the user string heap is a reserved empty entry, so the walk starts at 1. It
        // ends when GetNextHandle gives a nil handle.
        for (var handle = MetadataTokens.UserStringHandle(1); !handle.IsNil; handle = metadata.GetNextHandle(handle))
            literals.Add(metadata.GetUserString(handle));
        return literals;
    }
}
