namespace Quarn.Game.LearnWrite;

/// <summary>For those who can't drag: a tap draws the whole stroke.</summary>
public sealed class DragPointOneClickEvent : Component, IClickable
{
    public event Action? OnClick;

    public void OnPointerClick(Pointer pointer) => OnClick?.Invoke();
}
