using Quarn.Core;

namespace RodIroze.Games.Snake;

/// <summary>Shows what the worm is to eat, and how far it has come.</summary>
public abstract class UISnakeTaskControllerBase : Component
{
    [FromScene] private BoolAnimator _animator;

    public abstract void SetContent(SnakeItemSettings[] units);

    /// <param name="currentIndex">So many have been eaten.</param>
    public abstract void SetCurrentIndex(int currentIndex);

    /// <summary>Large in the middle, or small at the top.</summary>
    public void SetExpanded(bool value) => _animator.SetValue(value);
}
