using System.Reflection;
using System.Runtime.CompilerServices;

namespace MapRoom.Engine.Hosts;

/// <summary>JIT-compiles methods ahead of their first call. It runs none of them, so it is safe on any thread.</summary>
public static class Precompiler
{
    private const BindingFlags Declared =
        BindingFlags.DeclaredOnly | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance | BindingFlags.Static;

    /// <summary>Iterators and collections are called through interfaces, so no call instruction names these methods of theirs.</summary>
    private static readonly HashSet<string> SequenceMethods =
        ["GetEnumerator", "MoveNext", "get_Current", "Dispose", "get_Count", "get_Item"];

    /// <summary>
    /// Compiles the methods of these namespaces, one namespace after the other, and transitively what they call in the assembly, in the
    /// engine and in the BCL's collections and LINQ.
    /// </summary>
    public static void Compile(Assembly assembly, IEnumerable<string?> namespaces)
    {
        var types = assembly.GetTypes().ToLookup(type => type.Namespace);
        var seen = new HashSet<MethodBase>();
        foreach (var name in namespaces)
            CompileAll(new Queue<MethodBase>(types[name].SelectMany(GetMethods).Where(IsWorthIt)), assembly, seen);
    }

    private static void CompileAll(Queue<MethodBase> waiting, Assembly assembly, HashSet<MethodBase> seen)
    {
        while (waiting.TryDequeue(out var method))
        {
            if (!seen.Add(method) || !CanCompile(method))
                continue;
            Compile(method);
            foreach (var next in FindFollowers(method))
                if (next.Module.Assembly == assembly || next.Module == typeof(Precompiler).Module || IsCollectionOrQuery(next))
                    waiting.Enqueue(next);
        }
    }

    /// <summary>With those of a generic base class, which can only be compiled for the type arguments of a derived one.</summary>
    private static IEnumerable<MethodBase> GetMethods(Type type)
    {
        MethodBase[] declared = [.. type.GetConstructors(Declared), .. type.GetMethods(Declared)];
        return type.BaseType is { IsGenericType: true } parent ? declared.Concat(GetMethods(parent)) : declared;
    }

    /// <summary>Few of the members that the compiler writes for records are ever called. Lambdas are found where they are used.</summary>
    private static bool IsWorthIt(MethodBase method) =>
        method.Name.StartsWith("get_", StringComparison.Ordinal) || !method.IsDefined(typeof(CompilerGeneratedAttribute));

    private static bool CanCompile(MethodBase method) => !method.ContainsGenericParameters && method.GetMethodBody() != null;

    private static void Compile(MethodBase method)
    {
        _ = method.MethodHandle.GetFunctionPointer(); // PrepareMethod skips a virtual method that has no entry point yet
        Type[] arguments = [.. method.DeclaringType!.GenericTypeArguments, .. method.IsGenericMethod ? method.GetGenericArguments() : []];
        RuntimeHelpers.PrepareMethod(method.MethodHandle, Array.ConvertAll(arguments, argument => argument.TypeHandle));
    }

    private static IEnumerable<MethodBase> FindFollowers(MethodBase method) =>
        method.IsConstructor
            ? MethodCalls.Find(method).Concat(method.DeclaringType!.GetMethods(Declared).Where(IsSequenceMethod))
            : MethodCalls.Find(method);

    /// <summary>An explicit implementation has the interface's name in front.</summary>
    private static bool IsSequenceMethod(MethodInfo method) =>
        method.IsVirtual && SequenceMethods.Contains(method.Name[(method.Name.LastIndexOf('.') + 1)..]);

    /// <summary>
    /// The BCL is ReadyToRun, but not for every generic instantiation. Following its other generic code fans out widely and gains
    /// little.
    /// </summary>
    private static bool IsCollectionOrQuery(MethodBase method) =>
        method.DeclaringType is { Namespace: "System.Collections.Generic" or "System.Linq" } type
            && (type.IsGenericType || method.IsGenericMethod);
}
