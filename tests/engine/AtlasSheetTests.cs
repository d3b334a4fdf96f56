using Microsoft.Xna.Framework;

namespace MapRoom.Tests.Engine;

public sealed class AtlasSheetTests
{
    [Fact]
    public void Large_and_small_pictures_share_a_sheet_without_waste_or_overlap()
    {
        const int Size = 1000;
        var sheet = new AtlasSheet(null!, Size);
        Point[] sizes = [new(300, 200), new(30, 30), new(72, 48), new(30, 20), new(45, 45)];
        var places = new List<Rectangle>();
        while (sheet.FindPlace(sizes[places.Count % sizes.Length].X, sizes[places.Count % sizes.Length].Y) is { } place)
            places.Add(place);

        Assert.All(places, place => Assert.True(new Rectangle(0, 0, Size, Size).Contains(place)));
        Assert.All(places.Index(), one => Assert.DoesNotContain(places.Skip(one.Index + 1), other => other.Intersects(one.Item)));
        Assert.True(places.Sum(place => place.Width * place.Height) > 0.6 * Size * Size);
        Assert.Null(sheet.FindPlace(Size + 1, 1));
    }
}
