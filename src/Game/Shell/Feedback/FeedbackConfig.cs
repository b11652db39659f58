using System.Net.Security;
using System.Threading;
using MailKit.Net.Smtp;
using MailKit.Security;
using MimeKit;
using Quarn.Core;
using Quarn.Storage.UserFiles;

namespace QuarnUser.UserSaves;

/// <summary>Sends letters to support through the mailbox that the settings name.</summary>
public sealed class FeedbackConfig
{
    private const int TlsFromTheStart = 465;
    private const int Timeout = 20_000;

    private readonly string _fromAddress = ProgramSettings.Get("mailFrom");
    private readonly string _toAddress = ProgramSettings.Get("mailTo");
    private readonly string _smtpServer = ProgramSettings.Get("mailServer");
    private readonly string _password = ProgramSettings.Get("mailPassword");
    private readonly int _port = ProgramSettings.GetNumber("mailPort", 587);

    /// <summary>False with the settings we ship: then nothing is tried.</summary>
    public bool IsReady => new[] { _fromAddress, _toAddress, _smtpServer, _password }.All(value => !string.IsNullOrWhiteSpace(value));

    /// <summary>Lets a test's server in, whose certificate nobody else trusts.</summary>
    internal static RemoteCertificateValidationCallback? Trust { get; set; }

    /// <returns>Whether the server took the letter.</returns>
    public async Task<bool> Send(string replyMail, string subject, string body, DumpFileAttachment attachment)
    {
        if (!IsReady)
            return false;
        try
        {
            using var letter = new MimeMessage();
            letter.From.Add(MailboxAddress.Parse(_fromAddress));
            letter.To.Add(MailboxAddress.Parse(_toAddress));
            letter.ReplyTo.Add(MailboxAddress.Parse(replyMail));
            // A line break would end the header.
            letter.Subject = subject.ReplaceLineEndings(" ");
            var parts = new BodyBuilder { TextBody = body };
            parts.Attachments.Add(attachment.dumpName, attachment.dumpFile, new ContentType("application", "octet-stream"));
            letter.Body = parts.ToMessageBody();
            // Looking up a server's name may block.
            await Task.Run(() => Send(letter));
            return true;
        }
        catch (Exception error)
        {
            Log.Error($"The letter was not sent: {error.Message}");
            return false;
        }
    }

    private async Task Send(MimeMessage letter)
    {
        using var client = new SmtpClient { Timeout = Timeout, ServerCertificateValidationCallback = Trust };
        using var end = new CancellationTokenSource(Timeout);
        await client.ConnectAsync(_smtpServer, _port, _port == TlsFromTheStart ? SecureSocketOptions.SslOnConnect : SecureSocketOptions.StartTls, end.Token);
        await client.AuthenticateAsync(_fromAddress, _password, end.Token);
        await client.SendAsync(letter, end.Token);
    }
}
