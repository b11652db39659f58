namespace Quarn.Download;

public static class DownloadErrors
{
    public const string validationError = "validation error";
    public const string applicationQuit = "exit application";
    public const string diskFull = "disk full";
}
