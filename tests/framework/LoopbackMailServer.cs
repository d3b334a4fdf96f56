/*
 * Plays the server side of a minimal SMTP session so that a real mail client can be tested without
 * a network. The constructor starts listening and leaves Serve to a background thread, which
 * accepts one client and answers line by line until the client hangs up. Say and Hear share
 * _stream, which StartTls replaces with an encrypted one in mid-session. Lines that are read go to
 * Heard, where a test can look up what the client gave away.
 */
using System.Net;
using System.Net.Security;
using System.Net.Sockets;
using System.Security.Cryptography;
using System.Security.Cryptography.X509Certificates;
using System.Text;

namespace MapRoom.Tests.Framework;

/// <summary>Serves one SMTP session on the loopback address, with a self-signed certificate, and keeps what it was told.</summary>
internal sealed class LoopbackMailServer : IDisposable
{
    /// <summary>
    /// Port 0 lets the system pick a free port, which Port reports once the constructor has started
    /// the listener.
    /// </summary>
    private readonly TcpListener _listener = new(IPAddress.Loopback, 0);
    private readonly bool _offersTls;
    private Stream _stream = Stream.Null;

    public LoopbackMailServer(bool offersTls)
    {
        _offersTls = offersTls;
        _listener.Start();
        // Serve blocks on its reads, so it gets a thread of its own instead of holding one from
        // the pool.
        Task.Factory.StartNew(Serve, CancellationToken.None, TaskCreationOptions.LongRunning, TaskScheduler.Default);
    }

    public X509Certificate2 Certificate { get; } = CreateCertificate();

    public int Port => ((IPEndPoint)_listener.LocalEndpoint).Port;

    public List<string> Heard { get; } = [];

    public void Dispose() => _listener.Dispose();

    private static X509Certificate2 CreateCertificate()
    {
        var request = new CertificateRequest("CN=localhost", ECDsa.Create(ECCurve.NamedCurves.nistP256), HashAlgorithmName.SHA256);
        // A day on either side of now keeps the certificate valid despite small clock differences.
        using var made = request.CreateSelfSigned(DateTimeOffset.UtcNow.AddDays(-1), DateTimeOffset.UtcNow.AddDays(1));
        return X509CertificateLoader.LoadPkcs12(made.Export(X509ContentType.Pfx), password: null); // Windows cannot serve an ephemeral key
    }

    private void Serve()
    {
        using var client = _listener.AcceptTcpClient();
        _stream = client.GetStream();
        Say("220 ready");
        while (Hear() is { } line)
            Answer(line.Split(' ')[0]);
    }

    private void Answer(string command)
    {
        switch (command)
        {
            case "EHLO":
                // A hyphen after the code announces another line, and a space marks the last. AUTH
                // is offered without TLS too, so holding back the password is up to the client.
                Say(_offersTls ? "250-hello\r\n250-STARTTLS\r\n250 AUTH LOGIN" : "250-hello\r\n250 AUTH LOGIN");
                break;
            case "STARTTLS":
                StartTls();
                break;
            case "AUTH":
                Say("334 UGFzc3dvcmQ6");
                // Reads the password line only to record it.
                Hear();
                Say("235 welcome");
                break;
            case "DATA":
                Say("354 go on");
                HearMessage();
                break;
            default:
                Say("250 fine");
                break;
        }
    }

    private void StartTls()
    {
        // The reply must still go out in plain text; the handshake starts right after it.
        Say("220 go on");
        var secure = new SslStream(_stream);
        secure.AuthenticateAsServer(Certificate);
        _stream = secure;
    }

    private void HearMessage()
    {
        // A lone dot ends the message. Its lines get no replies, only the whole does.
        while (Hear() is not ("." or null))
        {
        }
        Say("250 taken");
    }

    private void Say(string line) => _stream.Write(Encoding.ASCII.GetBytes(line + "\r\n"));

    /// <summary>Byte by byte, since a buffer would swallow the start of the TLS handshake.</summary>
    private string? Hear()
    {
        var line = new StringBuilder();
        // ReadByte gives -1 at the end of the stream, and an unfinished line is then dropped.
        for (int next; (next = _stream.ReadByte()) != '\n'; line.Append((char)next))
            if (next < 0)
                return null;
        // Trimming removes the carriage return before the line feed.
        Heard.Add(line.ToString().TrimEnd());
        return Heard[^1];
    }
}
