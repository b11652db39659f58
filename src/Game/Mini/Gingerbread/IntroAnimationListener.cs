namespace MiniGames.Games.Gingerbread;

/// <summary>Called by the animation at its end.</summary>
public sealed class IntroAnimationListener : Component
{
    public event Action? onIntroAnimationFinish;

    public void IntroAnimationFinish() => onIntroAnimationFinish?.Invoke();
}
