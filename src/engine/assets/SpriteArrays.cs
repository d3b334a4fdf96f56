using System.Numerics;
using MapRoom.Engine.Graphics;
using MapRoom.Engine.Gui;

namespace MapRoom.Engine.Assets;

/// <summary>Reads sprite atlases: files that give each sprite's name and the picture that shows it.</summary>
public sealed class SpriteArrays(ContentFolder content) : IAssetSource
{
    private static readonly Vector2 Centre = new(0.5f);
    private readonly Lazy<SpriteFiles> _pictures = new(() => new SpriteFiles(content));

    public bool Reads(Type type) => type == typeof(Sprite[]);

    public object? Read(string address, Type type) => content.Find(address, ".json") is { } file
        ? Json.Read<Dictionary<string, string>>(file, address).Select(entry => ToSprite(entry.Key, entry.Value)).ToArray()
        : null;

    private Sprite ToSprite(string name, string picture)
    {
        var (width, height) = _pictures.Value.SizeOf(picture);
        return new Sprite(name, width, height, Centre) { Picture = picture };
    }
}
