using Quarn.Controls.Layout;
using Quarn.Core;

namespace MetaGame;

/// <summary>A back button that leaves at the first tap.</summary>
public class SingleExitMenu : Component, IExitMenu
{
    [FromScene] private LayoutRectPointerEvents _backButton;
    [FromScene] private BoolAnimator _visibleAnimator;
    [Inject] private ScenesSwitcher _scenesSwitcher;

    public event Action? Exit;

    public void SetVisible(bool value) => _visibleAnimator.SetValue(value);

    /// <summary>Shows the button until it is tapped or the scene ends. Only the first tap counts.</summary>
    public void ShowFor(Component scene, Action exit)
    {
        Exit += Leave;
        scene.Object.Own(new DisposableCallback(Close));
        SetVisible(true);

        void Leave()
        {
            Close();
            exit();
        }

        void Close()
        {
            Exit -= Leave;
            // At the program's end the button may be gone before the scene.
            if (_visibleAnimator != null)
                SetVisible(false);
        }
    }

    /// <summary>For whoever takes all taps meanwhile: leaves if this one means the button.</summary>
    public bool TryLeave(Pointer pointer)
    {
        if (pointer.Camera?.ScreenRay(pointer.Position) is not { } ray || !_backButton.LayoutRect.GetRectInfo().IncludeWorldPoint(ray.Origin, 0))
            return false;
        Exit?.Invoke();
        return true;
    }

    protected override void OnCreated()
    {
        _backButton.Click += _ => Exit?.Invoke();
        // Or it would stand on the cover.
        _scenesSwitcher.Leaving += () => SetVisible(false);
    }
}
