/*
 * Listens to the log from construction until Dispose and hands errors and exceptions to the mail
 * sender, with the system and the assembly version ahead of the text and the stack trace.
 */
using System.Runtime.InteropServices;

namespace MapRoom.Framework;

/// <summary>Mails every error of the log. No installer binds it, because the game must send nothing over the network.</summary>
public sealed class ExceptionHandler : BaseObject, IDisposable
{
    private const string Subject = "ZX8 Exception"; // the game's code name
    private readonly IEmailSender _emailSender;
    private readonly MailSettings _settings;

    public ExceptionHandler(IEmailSender emailSender, MailSettings settings)
    {
        (_emailSender, _settings) = (emailSender, settings);
        Log.MessageReceived += HandleException;
    }

    public void HandleException(string logString, string stackTrace, LogType type)
    {
        // Warnings must stay out: the sender logs a failed mail as one, and mailing that would
        // fail and log again.
        if (type is LogType.Error or LogType.Exception)
            SendMessage(logString, stackTrace);
    }

    public void SendMessage(string logString, string stackTrace)
    {
        var version = typeof(ExceptionHandler).Assembly.GetName().Version;
        var body = $"OS - {RuntimeInformation.OSDescription}, Version - {version}\n\n{logString}\n\n{stackTrace}";
        // The login doubles as the sender's address. Without a callback the sender accepts any
        // thread, so it does not matter which one logged the error.
        _emailSender.SendEmail(body, Subject, _settings.login, _settings.password, _settings.recipient, sentCallback: null);
    }

    /// <summary>
    /// The static event would otherwise keep this handler alive and mailing.
    /// </summary>
    public void Dispose() => Log.MessageReceived -= HandleException;
}
