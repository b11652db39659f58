using Quarn.Controls.Layout;

namespace CreativeGames;

/// <summary>One of several things to choose from, known by its number.</summary>
public sealed class CreativeGamesIndexedButton : Component
{
    [FromScene] private LayoutRectPointerEvents? _pointerEvents;
    [FromScene] private int _index;
    [FromScene] private Animator _animator;
    [FromScene] private SceneObject _maskTransform;

    public event Action<CreativeGamesIndexedButton>? OnClick;

    public int Index => _index;

    /// <summary>What a helping hand points at.</summary>
    public SceneObject MaskTransform => _maskTransform;

    public void Show() => _animator.Trigger("show");

    public void Hide() => _animator.Trigger("hide");

    protected override void OnStarted()
    {
        if (_pointerEvents == null)
            _pointerEvents = Object.Get<LayoutRectPointerEvents>();
        if (_pointerEvents != null)
            _pointerEvents.Click += _ => OnClick?.Invoke(this);
    }
}
