using System.Numerics;
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Engine;

public sealed class JsonTests
{
    private enum Kind
    {
        Land,
        Sea,
    }

    private sealed record Item(string name, Kind kind, Vector2 place, int count = 3);

    private sealed record Config(Item[] items);

    [Fact]
    public void Fields_are_read_letter_for_letter_and_may_have_defaults()
    {
        var item = Read("""{"items": [{"name": "port", "kind": "Sea", "place": [1, 2.5]}]}""").items[0];

        Assert.Equal(new Item("port", Kind.Sea, new Vector2(1, 2.5f)), item);
    }

    [Theory]
    [InlineData("""{"items": [{"nmae": "port"}]}""", "test.json: items[0]: there is no field of Item «nmae»; did you mean «name»?")]
    [InlineData("""{"items": [{"name": "port", "kind": "Sea"}]}""", "test.json: items[0]: the field «place» of Item is missing")]
    [InlineData("""{"items": [{"name": "port", "kind": "Air", "place": [1, 2]}]}""", "$.items[0].kind")]
    [InlineData("""{"items": [{"name": "port", "kind": "Sea", "place": [1]}]}""", "Vector2 takes 2 numbers, not 1")]
    [InlineData("""{"items": [{"name": null, "kind": "Sea", "place": [1, 2]}]}""", "name")]
    public void A_mistake_is_named_with_its_place(string text, string expected)
    {
        var error = Assert.Throws<InvalidDataException>(() => Read(text));

        Assert.Contains(expected, error.Message, StringComparison.Ordinal);
    }

    private static Config Read(string text)
    {
        var file = Path.Combine(Folders.NewTemporary(), "test.json");
        File.WriteAllText(file, text);
        return Json.Read<Config>(file, "test");
    }
}
