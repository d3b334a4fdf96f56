namespace MapRoom.Framework;

/// <summary>Where diagnostic mail goes. Nothing is built in, and it is not a record, whose ToString would print the password.</summary>
public sealed class MailSettings
{
    public string host { get; init; } = "";
    public int port { get; init; } = 25;
    public string login { get; init; } = "";
    public string password { get; init; } = "";
    public string recipient { get; init; } = "";

    /// <summary>From the environment, so that no secret lies in the content or in the store.</summary>
    public static MailSettings FromEnvironment() => new()
    {
        host = Read("MAPROOM_MAIL_HOST"),
        login = Read("MAPROOM_MAIL_LOGIN"),
        password = Read("MAPROOM_MAIL_PASSWORD"),
        recipient = Read("MAPROOM_MAIL_RECIPIENT"),
    };

    private static string Read(string variable) => Environment.GetEnvironmentVariable(variable) ?? "";
}
