namespace Quarn.Core.Asyncs;

public static class TweenExtensions
{
    /// <summary>For <c>await tween</c>: goes on with the next pump after its end, and never after a kill.</summary>
    public static TweenAwaiter GetAwaiter(this Tween tween) => new(tween);
}
