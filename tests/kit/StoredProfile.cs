namespace MapRoom.Tests.Kit;

public static class StoredProfile
{
    /// <summary>An empty store starts the tutorial; this one starts with the menus.</summary>
    public static void SkipTutorial(this Store store) => new UserProfile(new LocalDisk(store)).startTutorialCompleted = true;
}
