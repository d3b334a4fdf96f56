/*
 * Turns the JSON text of a technology's parameters into a typed object. Malformed text, and the
 * text "null", end alike in an InvalidDataException that quotes the text.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace MapRoom.Economy;

/// <summary>Reads the parameters of technologies as strictly as data files, but takes enumerations by number too.</summary>
public static class TechnologyJson
{
    private static readonly JsonSerializerOptions Options = CreateOptions();

    public static T Read<T>(string text) where T : class
    {
        try
        {
            return JsonSerializer.Deserialize<T>(text, Options) ?? throw new JsonException("No object");
        }
        catch (JsonException error)
        {
            throw new InvalidDataException($"The parameters {text} of a technology cannot be read: {error.Message}", error);
        }
    }

    private static JsonSerializerOptions CreateOptions()
    {
        // Works on a copy, so that the shared options stay as they are. The enumeration converter
        // goes first because the first converter that fits a type is used.
        var options = new JsonSerializerOptions(Json.Options);
        options.Converters.Insert(0, new JsonStringEnumConverter());
        return options;
    }
}
