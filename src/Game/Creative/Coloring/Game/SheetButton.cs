using Quarn.Core;

namespace CreativeGames.Games.Coloring;

/// <summary>A round button that is there only while it has something to do.</summary>
public sealed class SheetButton : Component, IClickable
{
    [FromScene] private BoolAnimator _animator;
    [FromScene] private Speaker _speaker;

    public event Action? Clicked;

    public bool IsVisible => _animator.boolValue;

    public void SetVisible(bool value) => _animator.SetValue(value);

    public void OnPointerClick(Pointer pointer)
    {
        if (!IsVisible || pointer.IsEcho)
            return;
        _speaker.Play();
        Clicked?.Invoke();
    }
}
