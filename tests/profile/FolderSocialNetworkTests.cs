using System.Diagnostics;
using MapRoom.Engine.Hosts;
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Profile;

public sealed class FolderSocialNetworkTests
{
    [Fact]
    public void A_folder_that_never_answers_is_given_up()
    {
        if (OperatingSystem.IsWindows())
            return; // it has no pipes among its files
        var folder = Folders.NewTemporary();
        var pipe = Path.Combine(folder, CloudFolder.AccountFile);
        Process.Start("mkfifo", pipe).WaitForExit();
        var frames = new Frames();
        var network = new FolderSocialNetwork(
            new CloudFolder(folder), new Stub<IProfile>().Object, frames, new Stub<IHost>().Object, new Store())
        {
            patience = TimeSpan.FromMilliseconds(50),
        };
        bool? isLoggedIn = null;

        network.Login((loggedIn, _, _) => isLoggedIn = loggedIn);
        Assert.True(SpinWait.SpinUntil(() => PassFrame(frames) && isLoggedIn != null, TimeSpan.FromSeconds(20)));

        Assert.False(isLoggedIn);
        File.WriteAllText(pipe, "me"); // lets the waiting thread go
        network.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    [Fact]
    public void An_error_that_nobody_foresaw_is_answered_too_and_does_not_disturb_the_exit()
    {
        using var errors = new LoggedErrors();
        var frames = new Frames();
        var network = new FolderSocialNetwork(
            new CloudFolder("no\0path"), new Stub<IProfile>().Object, frames, new Stub<IHost>().With(nameof(IHost.HasOwnTime), true).Object,
            new Store());
        bool? isLoggedIn = null;

        network.Login((loggedIn, _, _) => isLoggedIn = loggedIn);
        frames.Run(2);
        network.Dispose();

        Assert.False(isLoggedIn);
        Assert.Single(errors.All);
    }

    private static bool PassFrame(Frames frames)
    {
        frames.Run();
        return true;
    }
}
