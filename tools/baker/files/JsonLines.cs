/*
 * Turns data into a JSON tree and walks it recursively, choosing a layout for each node. Lists of
 * objects are broken into lines, objects that hold lists or objects are opened to reach those
 * inside, and the rest goes to the serializer whole.
 */
using System.Text;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace MapRoom.Baker;

/// <summary>Writes data files with one entry of a list a line, so that a change shows as a change of these lines.</summary>
public static class JsonLines
{
    private const int ShortestList = 2;

    public static byte[] Write<T>(T data)
    {
        var text = new StringBuilder();
        Add(JsonSerializer.SerializeToNode(data, Json.Options)!, text);
        return Encoding.UTF8.GetBytes(text.Append('\n').ToString());
    }

    private static void Add(JsonNode node, StringBuilder text)
    {
        // The count is tested before the first entry is read, so an empty list falls through to
        // the serializer. Only the first entry decides whether a list is one of objects.
        if (node is JsonArray list && list.Count >= ShortestList && list[0] is JsonObject)
            AddAll("[\n", list, item => Add(item!, text), ",\n", "\n]", text);
        else if (node is JsonObject data && data.Any(field => field.Value is JsonArray or JsonObject))
            AddAll("{", data, field => AddField(field.Key, field.Value!, text), ", ", "}", text);
        else
            text.Append(node.ToJsonString(Json.Options));
    }

    private static void AddField(string name, JsonNode value, StringBuilder text)
    {
        // The name is written as it stands, so it must need no JSON escaping.
        text.Append('"').Append(name).Append("\": ");
        Add(value, text);
    }

    private static void AddAll<T>(string start, IEnumerable<T> items, Action<T> add, string between, string end, StringBuilder text)
    {
        text.Append(start);
        var isFirst = true;
        foreach (var item in items)
        {
            // The separator precedes each item but the first, as JSON allows no trailing comma.
            text.Append(isFirst ? "" : between);
            add(item);
            isFirst = false;
        }
        text.Append(end);
    }
}
