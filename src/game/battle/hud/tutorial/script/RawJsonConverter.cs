using System.Text.Json;
using System.Text.Json.Serialization;

namespace MapRoom.Hud;

/// <summary>Keeps a JSON value as its text, so that the script can nest settings without escaping them.</summary>
internal sealed class RawJsonConverter : JsonConverter<string>
{
    public override string Read(ref Utf8JsonReader reader, Type typeToConvert, JsonSerializerOptions options) =>
        JsonElement.ParseValue(ref reader).GetRawText();

    public override void Write(Utf8JsonWriter writer, string value, JsonSerializerOptions options) => writer.WriteRawValue(value);
}
