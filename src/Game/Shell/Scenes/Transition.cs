using Quarn.Core;
using Quarn.Core.Asyncs;

namespace MetaGame;

/// <summary>A full-screen cover that hides how one scene replaces the other.</summary>
public sealed class Transition : Component
{
    [FromScene] private string _id = "";
    [FromScene] private string _category = "";
    [FromScene] private BoolAnimator _animator;
    [FromScene] private Character? _friend;
    [FromScene] private Picture? _sign;
    [FromScene] private Vector3 _besideSign = new(-3.4f, 0, 0);
    /// <summary>It fades away over a scene that can be touched already.</summary>
    [FromScene] private bool _letsTouchesThrough;

    public string Id => _id;

    public string Category => _category;

    /// <summary>From the moment it begins to cover the screen until it has left it, or lets touches through.</summary>
    public bool IsVisible { get; private set; }

    internal event Action? VisibleChanged;

    /// <summary>A friend rides on the cover, beside the house that was tapped, if any.</summary>
    public void SetSign(Sprite? house)
    {
        if (_friend == null || _sign == null)
            return;
        _sign.Sprite = house;
        _friend.Object.LocalPosition = house == null ? Vector3.Zero : _besideSign;
    }

    public async Promise SetVisibleAsync(bool value)
    {
        Show(value || !_letsTouchesThrough);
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
