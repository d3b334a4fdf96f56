using System.Text.Json;
using System.Text.Json.Serialization;

namespace MapRoom.Missions;

/// <summary>Reads the parameters of goals: keys in any letter case, enumerations by name or number, a missing key is a default.</summary>
public static class TaskJson
{
    private static readonly JsonSerializerOptions Options = new()
    {
        PropertyNameCaseInsensitive = true,
        Converters = { new JsonStringEnumConverter() },
    };

    public static T Read<T>(string text) where T : class =>
        JsonSerializer.Deserialize<T>(text, Options)
            ?? throw new InvalidDataException($"A goal's parameters are not a JSON object: {text}");
}
