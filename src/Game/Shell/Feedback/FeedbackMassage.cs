using System.Runtime.InteropServices;

namespace StartScene;

/// <summary>A letter to support, with what helps to answer it.</summary>
public sealed class FeedbackMassage(string email, string message, string version, string analyticsId)
{
    private const int SubjectLength = 100;

    public string email = email;
    public string subject = message[..Math.Min(message.Length, SubjectLength)];
    public string message = message;
    public string systemVersion = RuntimeInformation.OSDescription;
    public string deviceModel = Device.Model;
    public string deviceName = Device.Name;
    public string version = version;
    public string analyticsId = analyticsId;

    public string Format() =>
        $"{email}\n\r\n\rv:{version}\n\rOS:{systemVersion}\n\rDevice Model:{deviceModel}\n\rDevice Name:{deviceName}\n\rid:{analyticsId}\n\r\n\r{message}";
}
