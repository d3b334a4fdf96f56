using System.Text.Json;
using System.Text.Json.Serialization.Metadata;

namespace MapRoom.Engine.Assets;

/// <summary>Turns a <c>JsonException</c> into a message that names the wrong or missing field.</summary>
internal static class JsonFault
{
    public static string Describe(byte[] text, Type type, JsonException error)
    {
        try
        {
            using var document = JsonDocument.Parse(text);
            return Find(document.RootElement, type, "") ?? error.Message;
        }
        catch (JsonException)
        {
            return error.Message; // not even JSON: the message names line and column
        }
    }

    private static string? Find(JsonElement element, Type type, string place)
    {
        var info = Json.Options.GetTypeInfo(type);
        return (info.Kind, element.ValueKind) switch
        {
            (JsonTypeInfoKind.Object, JsonValueKind.Object) => FindInRecord(element, info, place),
            (JsonTypeInfoKind.Enumerable, JsonValueKind.Array) => FindInArray(element, info, place),
            (JsonTypeInfoKind.Dictionary, JsonValueKind.Object) => FindInMap(element, info, place),
            _ => null,
        };
    }

    private static string? FindInRecord(JsonElement element, JsonTypeInfo info, string place)
    {
        var fields = info.Properties.ToDictionary(field => field.Name);
        foreach (var found in element.EnumerateObject())
            if (!fields.TryGetValue(found.Name, out var field))
                return Unknown.Name($"field of {info.Type.Name}", found.Name, fields.Keys, Place(place)).Message;
            else if (Find(found.Value, field.PropertyType, $"{place}.{found.Name}") is { } fault)
                return fault;
        var missing = fields.Values.FirstOrDefault(field => field.IsRequired && !element.TryGetProperty(field.Name, out _));
        return missing == null ? null : $"{Place(place)}: the field «{missing.Name}» of {info.Type.Name} is missing";
    }

    private static string? FindInArray(JsonElement element, JsonTypeInfo info, string place)
    {
        var index = 0;
        foreach (var item in element.EnumerateArray())
            if (Find(item, info.ElementType!, $"{place}[{index++}]") is { } fault)
                return fault;
        return null;
    }

    private static string? FindInMap(JsonElement element, JsonTypeInfo info, string place)
    {
        foreach (var item in element.EnumerateObject())
            if (Find(item.Value, info.ElementType!, $"{place}.{item.Name}") is { } fault)
                return fault;
        return null;
    }

    private static string Place(string place) => place == "" ? "top" : place.TrimStart('.');
}
