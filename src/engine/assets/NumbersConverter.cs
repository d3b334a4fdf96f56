using System.Text.Json;
using System.Text.Json.Serialization;

namespace MapRoom.Engine.Assets;

/// <summary>Base for small values written as an array of numbers, such as [0.5, 1].</summary>
internal abstract class NumbersConverter<T>(int shortest, int longest) : JsonConverter<T>
{
    public sealed override T Read(ref Utf8JsonReader reader, Type type, JsonSerializerOptions options)
    {
        var numbers = JsonSerializer.Deserialize<float[]>(ref reader, options) ?? [];
        return numbers.Length >= shortest && numbers.Length <= longest
            ? ToValue(numbers)
            : throw new JsonException($"{typeof(T).Name} takes {longest} numbers, not {numbers.Length}");
    }

    public sealed override void Write(Utf8JsonWriter writer, T value, JsonSerializerOptions options) =>
        JsonSerializer.Serialize(writer, ToNumbers(value), options);

    protected abstract T ToValue(float[] numbers);

    protected abstract float[] ToNumbers(T value);
}
