namespace Quarn.Core.App;

public static class QuarnPlatformExtension
{
    /// <summary>Which of the variants in our data this program shows: those for touch screens.</summary>
    public static QuarnPlatform GetCurrentPlatform() => QuarnPlatform.Android;
}
