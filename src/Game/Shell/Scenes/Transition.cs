using Quarn.Core;
using Quarn.Core.Asyncs;

namespace MetaGame;

/// <summary>A full-screen cover that hides how one scene replaces the other.</summary>
public sealed class Transition : Component
{
    [FromScene] private string _id = "";
    [FromScene] private string _category = "";
    [FromScene] private BoolAnimator _animator;

    public string Id => _id;

    public string Category => _category;

    /// <summary>From the moment it begins to cover the screen until it has left it.</summary>
    public bool IsVisible { get; private set; }

    internal event Action? VisibleChanged;

    public async Promise SetVisibleAsync(bool value)
    {
        Show(true);
        await _animator.SetValueAsync(value);
        // A newer call may have turned the cover round meanwhile.
        if (_animator.boolValue == value)
            Show(value);
    }

    public void SetVisibleImmediately(bool value)
    {
        _animator.SetValueImmediately(value);
        Show(value);
    }

    private void Show(bool value)
    {
        IsVisible = value;
        VisibleChanged?.Invoke();
    }
}
