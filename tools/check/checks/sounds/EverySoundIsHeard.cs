namespace MapRoom.ContentCheck;

/// <summary>Is there a moment for each sound: does the code, an attack or a popup ask for it?</summary>
public sealed class EverySoundIsHeard : IContentCheck
{
    private const string News = "configs/gameplay_notifications";

    public void Run(Pack pack, Faults faults)
    {
        var news = pack.Get<GameplayNotificationsConfig>(News).notifications;
        foreach (var it in news.Where(it => it.importance == NotificationImportanceType.OnlyNotification))
            faults.In(News).At($"{it.type}").Expect(it.soundName == "", "news sound in the popup, which never shows this kind");
        HashSet<string> played = [.. CodeLiterals.All, .. UnitsHaveTheirSounds.AttacksOf(pack), .. news.Select(it => it.soundName)];
        foreach (var bank in pack.Files.List("audio/sounds/groups/", ".json"))
            foreach (var sound in pack.Get<SoundBank>(bank).groups)
                faults.In(bank).At(sound.group).Expect(played.Contains(sound.group), "nothing plays this sound");
    }
}
