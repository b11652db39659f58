using Velko.Asyncs;

namespace MiniGames.Games.Gingerbread;

/// <summary>The cups with sweets.</summary>
public sealed class UIDecorationRoot : Component
{
    [FromScene] public string propertyNameVisible = "Visible";
    [FromScene] public float showTimeout = 0.3f;
    [FromScene] public float hideTimeout = 0.3f;
    [FromScene] private Animator _animator;

    public AsyncState Show() => Switch(true, showTimeout);

    public AsyncState Hide() => Switch(false, hideTimeout);

    private AsyncState Switch(bool value, float timeout)
    {
        _animator.Set(propertyNameVisible, value);
        return Planner.Timeout(timeout);
    }
}
