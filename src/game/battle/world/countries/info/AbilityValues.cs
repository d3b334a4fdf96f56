using System.Text.Json;
using System.Text.Json.Serialization;

namespace MapRoom.World;

/// <summary>The parameters of one effect by key. A missing key has the zero value; enumerations go by name or number.</summary>
public sealed class AbilityValues
{
    private static readonly JsonSerializerOptions Options = new() { Converters = { new JsonStringEnumConverter() } };

    private readonly JsonElement _values;

    public AbilityValues(string parameters)
    {
        _values = JsonSerializer.Deserialize<JsonElement>(parameters == "" ? "{}" : parameters);
        if (_values.ValueKind != JsonValueKind.Object)
            throw new InvalidDataException($"The parameters {parameters} of an ability are not a JSON object");
    }

    public T Get<T>(string key) where T : struct => _values.TryGetProperty(key, out var value) ? Read<T>(key, value) : default;

    public string GetText(string key) => _values.TryGetProperty(key, out var value) ? Read<string>(key, value) : "";

    /// <summary>None when the key is missing. A single value counts as a list of one.</summary>
    public T[]? FindList<T>(string key) where T : struct
    {
        if (!_values.TryGetProperty(key, out var value))
            return null;
        return value.ValueKind == JsonValueKind.Array
            ? [.. value.EnumerateArray().Select(item => Read<T>(key, item))]
            : [Read<T>(key, value)];
    }

    public T[] GetList<T>(string key) where T : struct =>
        FindList<T>(key) ?? throw new InvalidDataException($"The parameters {_values} of an ability lack the list «{key}»");

    private T Read<T>(string key, JsonElement value)
    {
        try
        {
            var read = value.Deserialize<T>(Options) ?? throw new JsonException();
            return read is not Enum || Enum.IsDefined(typeof(T), read) ? read : throw new JsonException();
        }
        catch (JsonException error)
        {
            throw new InvalidDataException($"In the parameters {_values} of an ability, «{key}» is not a valid {typeof(T).Name}", error);
        }
    }
}
