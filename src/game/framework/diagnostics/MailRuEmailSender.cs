using System.Net;
using System.Net.Mail;

namespace MapRoom.Framework;

/// <summary>
/// Sends plain text over SMTP. It bears the name of the mail provider that it was written for, but works with any server that offers
/// STARTTLS with a trusted certificate; no other gets the password.
/// </summary>
public sealed class MailRuEmailSender(MailSettings settings, IAsyncProcessor asyncProcessor) : BaseObject, IEmailSender
{
    private static readonly TimeSpan SendTimeout = TimeSpan.FromMinutes(1);

    public void SendEmail(string body, string subject, string from, string fromPassword, string to, EmailSentDelegate? sentCallback)
    {
        var sending = TrySend(body, subject, new NetworkCredential(from, fromPassword), to);
        if (sentCallback != null)
            asyncProcessor.StartRoutine(Report(sending, sentCallback));
    }

    private static IEnumerator Report(Task<bool> sending, EmailSentDelegate sentCallback)
    {
        yield return new Until(() => sending.IsCompleted);
        sentCallback(sending.Result);
    }

    private async Task<bool> TrySend(string body, string subject, NetworkCredential sender, string to)
    {
        try
        {
            using var message = new MailMessage(sender.UserName, to, subject, body);
            using var client = new SmtpClient(settings.host, settings.port) { EnableSsl = true, Credentials = sender };
            using var timeout = new CancellationTokenSource(SendTimeout);
            await client.SendMailAsync(message, timeout.Token).ConfigureAwait(false);
            return true;
        }
        catch (Exception error)
        {
            // Not an error, which the crash reporter would mail again; and only the type, since the text may quote an address.
            Log.Warning($"A mail was not sent: {error.GetType().Name}");
            return false;
        }
    }
}
