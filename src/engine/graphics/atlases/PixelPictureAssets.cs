using MapRoom.Engine.Assets;

namespace MapRoom.Engine.Graphics;

/// <summary>Reads pictures as pixels in memory.</summary>
public sealed class PixelPictureAssets(ContentFolder content) : IAssetSource
{
    public bool Reads(Type type) => type == typeof(PixelPicture);

    public object? Read(string address, Type type) =>
        (content.Find(address, ".png") ?? content.Find(address, ".jpg")) is { } file ? PixelPicture.Read(File.ReadAllBytes(file)) : null;
}
