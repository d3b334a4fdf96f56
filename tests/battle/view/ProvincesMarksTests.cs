using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Battle;

public sealed class ProvincesMarksTests
{
    private readonly ProvincesMarks _marks = new();

    [Fact]
    public void A_province_to_look_at_shines_and_is_no_destination()
    {
        _marks.Mark([Place.RedPort, Place.BluePort], ProvinceMark.Destination);
        _marks.Mark([Place.RedCapital], ProvinceMark.FullDestination);
        _marks.Shine(Place.RedBorder, brightness: 0.5f);

        var marked = Find(selectedProvince: Place.BluePort);

        Assert.Equal([Place.RedPort, Place.RedCapital], marked.Destinations.Order());
        Assert.Equal([Place.RedPort], marked.Open);
        Assert.Equal([Place.RedBorder], marked.Shining);
        Assert.Equal(0.5f, marked.Shine);
    }

    [Fact]
    public void The_last_mark_counts_until_it_is_taken_off()
    {
        _marks.Shine(Place.RedPort, brightness: 1);
        _marks.Mark([Place.RedPort], ProvinceMark.Destination);
        Assert.Equal((1, 0, 0), (Find().Open.Length, Find().Shining.Length, Find().Shine));

        _marks.Unmark([Place.RedPort]);
        Assert.Empty(Find().Destinations);
    }

    private MarkedProvinces Find(int selectedProvince = -1) =>
        MarkedProvinces.Find(SmallMap.Create().provinces, _marks, selectedProvince);
}
