using System.Buffers.Binary;
using System.Reflection;
using System.Reflection.Emit;

namespace MapRoom.Engine.Hosts;

/// <summary>Scans a method's IL for the methods that it calls or creates delegates of.</summary>
internal static class MethodCalls
{
    private const byte TwoBytesPrefix = 0xFE;

    private static readonly Dictionary<short, OpCode> Instructions =
        typeof(OpCodes).GetFields().Select(field => field.GetValue(null)).OfType<OpCode>().ToDictionary(instruction => instruction.Value);

    public static IEnumerable<MethodBase> Find(MethodBase method)
    {
        var code = method.GetMethodBody()?.GetILAsByteArray() ?? [];
        for (var position = 0; position < code.Length;)
        {
            var instruction = ReadInstruction(code.AsSpan(position));
            position += instruction.Size;
            if (instruction.OperandType == OperandType.InlineMethod)
                yield return Resolve(method, BinaryPrimitives.ReadInt32LittleEndian(code.AsSpan(position)));
            position += GetOperandSize(instruction, code.AsSpan(position));
        }
    }

    private static OpCode ReadInstruction(ReadOnlySpan<byte> code) =>
        Instructions[code[0] == TwoBytesPrefix ? BinaryPrimitives.ReadInt16BigEndian(code) : code[0]];

    private static MethodBase Resolve(MethodBase caller, int token) =>
        caller.Module.ResolveMethod(token, caller.DeclaringType!.GenericTypeArguments,
            caller.IsGenericMethod ? caller.GetGenericArguments() : null)!;

    private static int GetOperandSize(OpCode instruction, ReadOnlySpan<byte> operand) => instruction.OperandType switch
    {
        OperandType.InlineNone => 0,
        OperandType.ShortInlineBrTarget or OperandType.ShortInlineI or OperandType.ShortInlineVar => 1,
        OperandType.InlineVar => 2,
        OperandType.InlineI8 or OperandType.InlineR => 8,
        OperandType.InlineSwitch => 4 + 4 * BinaryPrimitives.ReadInt32LittleEndian(operand),
        _ => 4,
    };
}
