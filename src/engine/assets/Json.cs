using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace MapRoom.Engine.Assets;

/// <summary>
/// Strict System.Text.Json deserialisation into records. Unknown fields, missing required fields and wrong types throw with the file,
/// the JSON path and, where possible, a suggestion.
/// </summary>
public static class Json
{
    /// <summary>Shared with the content tools.</summary>
    public static readonly JsonSerializerOptions Options = new()
    {
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        RespectRequiredConstructorParameters = true,
        RespectNullableAnnotations = true,
        AllowDuplicateProperties = false,
        Converters = { new JsonStringEnumConverter(), new RgbaConverter(), new Vector2Converter(),
            new Vector3Converter() },
    };

    /// <summary>Reads a file that the content has to hold.</summary>
    public static T Read<T>(ContentFolder content, string address) => Read<T>(content.Get(address, ".json"), address);

    public static T Read<T>(string file, string name) => (T)Read(file, name, typeof(T));

    /// <summary>Errors show the name, which is the asset's address rather than its path.</summary>
    public static object Read(string file, string name, Type type) => Parse(File.ReadAllBytes(file), $"{name}.json", type);

    /// <summary>Parses JSON that is embedded in a string field, as strictly as a file.</summary>
    public static T Parse<T>(string text, string place) => (T)Parse(text, place, typeof(T));

    public static object Parse(string text, string place, Type type) => Parse(Encoding.UTF8.GetBytes(text), place, type);

    private static object Parse(byte[] bytes, string place, Type type)
    {
        try
        {
            return JsonSerializer.Deserialize(bytes, type, Options) ?? throw new InvalidDataException($"{place}: holds nothing");
        }
        catch (JsonException error)
        {
            throw new InvalidDataException($"{place}: {JsonFault.Describe(bytes, type, error)}", error);
        }
    }
}
