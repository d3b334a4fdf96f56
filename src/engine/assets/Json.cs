using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace MapRoom.Engine.Assets;

/// <summary>
/// Reads data files into records whose parameters are the fields, letter for letter. Unknown fields, missing fields
/// without a default and wrong types are errors that name the file, the place and, where possible, what was meant.
/// </summary>
public static class Json
{
    /// <summary>How all data files are read; the content's tools use it too.</summary>
    public static readonly JsonSerializerOptions Options = new()
    {
        UnmappedMemberHandling = JsonUnmappedMemberHandling.Disallow,
        RespectRequiredConstructorParameters = true,
        RespectNullableAnnotations = true,
        AllowDuplicateProperties = false,
        Converters = { new JsonStringEnumConverter(null, allowIntegerValues: false), new RgbaConverter(), new Vector2Converter(), new Vector3Converter() },
    };

    /// <summary>Reads a file that the content has to hold.</summary>
    public static T Read<T>(ContentFolder content, string address) => Read<T>(content.Get(address, ".json"), address);

    public static T Read<T>(string file, string name) => (T)Read(file, name, typeof(T));

    /// <summary>The name stands in errors: the address, not the path.</summary>
    public static object Read(string file, string name, Type type) => Parse(File.ReadAllBytes(file), $"{name}.json", type);

    /// <summary>Reads a text that stands within a data file, as strictly as the file itself.</summary>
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
