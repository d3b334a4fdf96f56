using System.Numerics;
using MapRoom.Engine.Graphics;
using StbImageSharp;

namespace MapRoom.Engine.Assets;

/// <summary>Reads atlases: which picture below content/sprites each sprite shows. A picture may serve many sprites.</summary>
public sealed class AtlasAssets(ContentFolder content) : IAssetSource
{
    private static readonly string[] Extensions = [".png", ".jpg"];
    private static readonly Vector2 Middle = new(0.5f, 0.5f);

    /// <summary>Pictures that exist in two sizes are measured in the smaller one.</summary>
    private readonly Dictionary<string, string> _pictures = Extensions
        .SelectMany(extension => content.List("sprites/", extension).Select(address => (address, file: content.Get(address, extension))))
        .Where(picture => !picture.address.Contains("/2x/", StringComparison.Ordinal))
        .ToDictionary(picture => Path.GetFileName(picture.address), picture => picture.file);

    public bool Reads(Type type) => type == typeof(Sprite[]);

    public object? Read(string address, Type type)
    {
        if (content.Find(address, ".json") is not { } file)
            return null;
        var pictures = Json.Read<Dictionary<string, string>>(file, address);
        return pictures.Select(sprite => Measure(sprite.Key, sprite.Value, address)).ToArray();
    }

    private Sprite Measure(string name, string picture, string address)
    {
        if (!_pictures.TryGetValue(picture, out var file))
            throw Unknown.Name("picture", picture, _pictures.Keys, $"{address}.json: {name}");
        using var stream = File.OpenRead(file);
        var size = ImageInfo.FromStream(stream) ?? throw new InvalidDataException($"{picture} is not a picture that the game can read");
        return new Sprite(name, size.Width, size.Height, Middle) { Picture = picture };
    }
}
