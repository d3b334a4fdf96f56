using MapRoom.Tests.Kit;
using Mono.Cecil;

namespace MapRoom.Tests.Architecture;

/// <summary>The game's assembly as IL, so that what a method body uses counts as much as a signature.</summary>
internal static class CompiledGame
{
    /// <summary>Each top-level type with everything that it, its nested types and its lambdas name.</summary>
    public static readonly IReadOnlyList<(TypeDefinition User, TypeReference Used)> Uses =
    [
        .. from type in ModuleDefinition.ReadModule(typeof(GameRun).Assembly.Location).Types
           where type.Namespace.StartsWith("MapRoom", StringComparison.Ordinal)
           from used in NamedBy(type).SelectMany(Unwrap).DistinctBy(used => used.FullName)
           select (type, used),
    ];

    private static readonly string Source = Path.Combine(Folders.Content, "..", "src", "game");

    private static readonly ILookup<string, string> Files = Directory.EnumerateFiles(Source, "*.cs", SearchOption.AllDirectories)
        .ToLookup(file => Path.GetFileName(file).Split('.')[0], file => "/" + Path.GetRelativePath(Source, file).Replace('\\', '/'));

    /// <summary>The files that are named after the type, from the project's folder.</summary>
    public static IEnumerable<string> FilesOf(TypeDefinition type) => Files[type.Name.Split('`')[0]];

    private static IEnumerable<TypeReference?> NamedBy(TypeDefinition type) =>
    [
        type.BaseType,
        .. type.Interfaces.Select(implemented => implemented.InterfaceType),
        .. type.Fields.Select(field => field.FieldType),
        .. type.Methods.SelectMany(NamedBy),
        .. type.NestedTypes.SelectMany(NamedBy),
    ];

    private static IEnumerable<TypeReference?> NamedBy(MethodDefinition method) =>
    [
        method.ReturnType,
        .. method.Parameters.Select(parameter => parameter.ParameterType),
        .. method.Body?.Variables.Select(variable => variable.VariableType) ?? [],
        .. method.Body?.Instructions.SelectMany(instruction => NamedByOperand(instruction.Operand)) ?? [],
    ];

    private static IEnumerable<TypeReference?> NamedByOperand(object? operand) => operand switch
    {
        TypeReference type => [type],
        GenericInstanceMethod method => [method.DeclaringType, .. method.GenericArguments],
        MemberReference member => [member.DeclaringType],
        _ => [],
    };

    private static IEnumerable<TypeReference> Unwrap(TypeReference? type) => type switch
    {
        null or GenericParameter => [],
        GenericInstanceType generic => Unwrap(generic.ElementType).Concat(generic.GenericArguments.SelectMany(Unwrap)),
        TypeSpecification wrapper => Unwrap(wrapper.ElementType),
        { IsNested: true } => Unwrap(type.DeclaringType),
        _ => [type],
    };
}
