/*
 * Tests what the program reports about itself: mails sent over SMTP, the error reporter that
 * composes them, the memory profiler and the graphics memory limit for decals. The mail tests talk
 * to a LoopbackMailServer through Send, which updates the stage until the sender calls back.
 * Certificate trust and the memory profiler are reached through static members, so what one test
 * leaves there can affect another.
 */
using System.Net;
using System.Net.Security;
using MapRoom.Tests.Kit;

namespace MapRoom.Tests.Framework;

public sealed class DiagnosticsTests
{
    /// <summary>
    /// The login sends the password in Base64, so this is the form to look for in what the server
    /// heard.
    /// </summary>
    private static readonly string EncodedPassword = Convert.ToBase64String("secret"u8);
    private readonly Stage _stage = new(new ServiceContainer());

    [Fact]
    public void A_mail_reaches_a_trusted_server()
    {
        using var server = new LoopbackMailServer(offersTls: true);
        Trust((_, certificate, _, _) => server.Certificate.Equals(certificate));
        try
        {
            Assert.True(Send(server.Port));
        }
        finally
        {
            // The check applies to the whole process. Left in place, it would decide about
            // certificates in later connections too.
            Trust(null);
        }

        string[] expected =
            [EncodedPassword, "MAIL FROM:<game@example.test>", "RCPT TO:<team@example.test>", "Subject: Report", "It broke"];
        // Intersect keeps the order of the lines heard, so this checks both that the expected ones
        // arrived and their sequence, while ignoring others such as the greeting.
        Assert.Equal(expected, server.Heard.ToArray().Intersect(expected));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_server_without_TLS_or_with_an_unknown_certificate_never_gets_the_password(bool offersTls)
    {
        using var server = new LoopbackMailServer(offersTls);

        Assert.False(Send(server.Port));

        // With TLS on offer the client gets as far as STARTTLS and then rejects the self-signed
        // certificate. Without it, the client has to give up before logging in.
        Assert.Equal(offersTls, server.Heard.Contains("STARTTLS"));
        Assert.DoesNotContain(EncodedPassword, server.Heard.ToArray());
    }

    /// <summary>
    /// The cases lack a server, lack a recipient, or have a line break in the subject that would
    /// begin another header.
    /// </summary>
    [Theory]
    [InlineData("", "team@example.test", "Report")]
    [InlineData("127.0.0.1", "", "Report")]
    [InlineData("127.0.0.1", "team@example.test", "Report\r\nBcc: other@example.test")]
    public void A_mail_that_cannot_start_fails_at_once(string host, string to, string subject)
    {
        bool? success = null;

        CreateSender(new MailSettings { host = host }).SendEmail("", subject, "game@example.test", "secret", to, sent => success = sent);

        // A null fails this assertion as well, so the callback must have come before SendEmail
        // returned; no frame is run here.
        Assert.False(success);
    }

    [Fact]
    public void The_reporter_mails_errors_and_exceptions_but_no_warnings()
    {
        var mails = new System.Collections.Concurrent.ConcurrentQueue<string>();
        var sender = new Stub<IEmailSender>().Do(nameof(IEmailSender.SendEmail),
            (string body, string subject, string from, string _, string to, EmailSentDelegate? _) =>
                mails.Enqueue($"{from}>{to} {subject} {body}"));
        var settings = new MailSettings { login = "game", recipient = "team" };
        using var reporter = new ExceptionHandler(sender.Object, settings);

        reporter.HandleException("marked warning", "", LogType.Warning);
        reporter.HandleException("marked exception", "at Somewhere", LogType.Exception);
        // This goes to the log and not to the reporter, which has to pick it up by itself. No
        // stack is given, yet the mail must name this class.
        Log.Error("marked error");

        Assert.Collection(
            mails.Where(mail => mail.Contains("marked", StringComparison.Ordinal)),
            mail => Assert.Matches("^game>team ZX8 Exception OS - .+, Version - [0-9.]+\n\nmarked exception\n\nat Somewhere$", mail),
            mail => Assert.Contains(nameof(DiagnosticsTests), mail, StringComparison.Ordinal));
    }

    [Fact]
    public void The_profiler_counts_live_objects_in_the_section_that_made_them()
    {
        // Without a profiler there is nothing to count in, and the result is null.
        Assert.Null(MemoryProfiler.AddObject(typeof(Store)));
        var profiler = new Node(_stage.Root, "profiler").Add(new MemoryProfiler());
        var (first, _) = (MemoryProfiler.AddObject(typeof(Store))!, MemoryProfiler.AddObject(typeof(Node)));
        MemoryProfiler.StartNewSection("battle");
        // A second profiler must not wipe the counts of the first.
        new Node(_stage.Root, "second profiler").Add(new MemoryProfiler());
        MemoryProfiler.AddObject(typeof(Stage));
        MemoryProfiler.AddObject(typeof(Stage));

        MemoryProfiler.RemoveObject(first);
        MemoryProfiler.RemoveObject(first);
        // The repeated removal and the one aimed at section 2, where no Store was counted, must
        // change nothing. Store drops to zero and leaves the list, so section 0 holds just the
        // Node.
        MemoryProfiler.RemoveObject(first with { sectionNo = 2 });

        Assert.Equal(("Node - 1\n", "Stage - 2\n"), (MemoryProfiler.GetSectionBy(0)!.content, MemoryProfiler.currentSection!.content));
        profiler.Node.Destroy();
    }

    /// <summary>
    /// The limit is 512 megabytes inclusive, and an unknown size counts as enough.
    /// </summary>
    [Theory]
    [InlineData(512, false)]
    [InlineData(513, true)]
    [InlineData(null, true)]
    public void Little_graphics_memory_hides_the_scenery_and_its_switch(int? megabytes, bool isShown)
    {
        var performance = new DevicePerformanceLevelProvider(new Screen(1280, 720, device: null) { GraphicsMegabytes = megabytes });
        var decals = new DecalsVisibilityStateProvider(performance, new Store());

        Assert.Equal((isShown, isShown), (decals.areDecalsVisible, decals.canSwitchDecalsVisibility));
    }

#pragma warning disable SYSLIB0014 // the only way to make SmtpClient trust a certificate without installing it
    /// <summary>
    /// Passing null brings back the default validation, which refuses the server's self-signed
    /// certificate.
    /// </summary>
    private static void Trust(RemoteCertificateValidationCallback? check) =>
        ServicePointManager.ServerCertificateValidationCallback = check;
#pragma warning restore SYSLIB0014

    private MailRuEmailSender CreateSender(MailSettings settings) => new(settings, new Node(_stage.Root, "routines").Add<AsyncProcessor>());

    private bool? Send(int port)
    {
        bool? success = null;
        CreateSender(new MailSettings { host = "127.0.0.1", port = port })
            .SendEmail("It broke", "Report", "game@example.test", "secret", "team@example.test", sent => success = sent);
        // The sender's routines run on a node of the stage, so they advance only while it is
        // updated. The loop ends with the sender's callback.
        while (success == null)
        {
            Thread.Sleep(5);
            _stage.Update(0);
        }
        return success;
    }
}
