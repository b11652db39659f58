using Velko.Asyncs;

namespace MiniGames.Games.Gingerbread;

/// <summary>The counter on which everything to choose from stands.</summary>
public sealed class UIToolPanel : Component
{
    [FromScene] public string propertyNameActive = "Active";
    [FromScene] public float showTimeout = 0.25f;
    [FromScene] public float hideTimeout = 0.25f;
    [FromScene] private Animator _animator;

    public AsyncState Show()
    {
        Object.Active = true;
        return Switch(true, showTimeout);
    }

    public AsyncState Hide() => Switch(false, hideTimeout);

    private AsyncState Switch(bool value, float timeout)
    {
        if (_animator.Get<bool>(propertyNameActive) == value)
            return Planner.Empty();
        _animator.Set(propertyNameActive, value);
        return Planner.Timeout(timeout);
    }
}
