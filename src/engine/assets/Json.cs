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

    public static T Read<T>(string file, string name) => (T)Read(file, name, typeof(T));

    /// <summary>The name stands in errors: the address, not the path.</summary>
    public static object Read(string file, string name, Type type)
    {
        var bytes = File.ReadAllBytes(file);
        try
        {
            return JsonSerializer.Deserialize(bytes, type, Options) ?? throw new InvalidDataException($"{name}.json: holds nothing");
        }
        catch (JsonException error)
        {
            throw new InvalidDataException($"{name}.json: {JsonFault.Describe(bytes, type, error)}", error);
        }
    }
}
