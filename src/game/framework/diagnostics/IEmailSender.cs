namespace MapRoom.Framework;

public delegate void EmailSentDelegate(bool success);

public interface IEmailSender
{
    /// <summary>Returns at once. Without a callback any thread may call it; a callback needs the game's thread and runs on it.</summary>
    void SendEmail(string body, string subject, string from, string fromPassword, string to, EmailSentDelegate? sentCallback);
}
