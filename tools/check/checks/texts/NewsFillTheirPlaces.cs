using System.Text.RegularExpressions;

namespace MapRoom.ContentCheck;

/// <summary>Does each piece of news use only the values that its kind passes?</summary>
public sealed class NewsFillTheirPlaces : IContentCheck
{
    private static readonly Regex Place = new(@"\{(\d)\}");

    /// <summary>How many values each kind passes, from the first kind on.</summary>
    private static readonly int[] Values =
        [1, 3, 1, 3, 1, 3, 3, 3, 3, 4, 4, 3, 3, 3, 3, 3, 1, 1, 2, 2, 1, 2, 2, 2, 2, 2, 2, 2, 2, 1, 1, 2, 2, 2, 1, 1, 2];

    public void Run(Pack pack, Faults faults)
    {
        foreach (var news in pack.Get<GameplayNotificationsConfig>("configs/gameplay_notifications").notifications)
            foreach (var texts in pack.Texts.Values)
                foreach (Match place in Place.Matches(texts.GetValueOrDefault(news.descriptionId, "")))
                    faults.At(news.descriptionId).Expect(place.Value[1] - '0' < Values[(int)news.type],
                        $"{place.Value} stays empty; {news.type} passes {Values[(int)news.type]} values");
    }
}
