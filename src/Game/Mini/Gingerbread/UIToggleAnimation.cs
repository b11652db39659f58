using Velko.Asyncs;
using Velko.SoundSystem;

namespace MiniGames.Games.Gingerbread;

/// <summary>One of the things to choose from: it hops up onto the counter, and is lifted while it is chosen.</summary>
public sealed class UIToggleAnimation : Component
{
    [FromScene] public string propertyNameChecked = "Checked";
    [FromScene] public string propertyNameActive = "Active";
    [FromScene] public float showTimeout = 0.1f;
    [FromScene] public float hideTimeout;
    [FromScene] public AudioModel? tapSound;
    [FromScene] private Animator _animator;
    [FromScene] private Toggle _toggle;
    [Inject] private ISoundController _soundController;

    public AsyncState Show()
    {
        Object.Active = true;
        _animator.Set(propertyNameActive, true);
        return Wait(showTimeout);
    }

    public void Hide() => _animator.Set(propertyNameActive, false);

    public AsyncState HideAsync()
    {
        Hide();
        return Wait(hideTimeout);
    }

    protected override void OnCreated() => _toggle.Changed += ValueChanged;

    private static AsyncState Wait(float seconds) => seconds < float.Epsilon ? Planner.Empty() : Planner.Timeout(seconds);

    private void ValueChanged(bool value)
    {
        if (value)
            _soundController.Play(tapSound);
        _animator.Set(propertyNameChecked, value);
    }
}
