using Quarn.Core.Asyncs;

namespace CreativeGames.Games.Coloring;

/// <summary>Takes the whole painting away, but only after a second tap: the first one may be an accident.</summary>
public sealed class ColoringTrashButton : Component, IClickable
{
    [FromScene] private Animator _animator;
    [FromScene] private Speaker _speaker;
    [FromScene] private float _clearConfirmTimeout = 3;

    public event Action? Confirmed;

    public void OnPointerClick(Pointer pointer)
    {
        if (pointer.IsEcho)
            return;
        _speaker.Play();
        bool isSure = _animator.Get<bool>("Sure");
        _animator.Set("Sure", !isSure);
        if (isSure)
        {
            Object.CancelPromise(ForgetAsync);
            Confirmed?.Invoke();
        }
        else
            Object.Promise(ForgetAsync);
    }

    private async Promise ForgetAsync()
    {
        await Timeline.Delay(_clearConfirmTimeout);
        _animator.Set("Sure", false);
    }
}
