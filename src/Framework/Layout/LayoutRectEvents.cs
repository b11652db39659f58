namespace Quarn.Controls.Layout;

/// <summary>Makes the LayoutRect beside it a target for fingers.</summary>
[Needs(typeof(LayoutRect))]
public abstract class LayoutRectEvents : Component
{
    [FromScene] private float _interactionExcess;
    [FromScene] private bool _interactive = true;
    [FromScene] private bool _debug;
    private bool _interactiveControl = true;
    private bool _visibleControl = true;
    private LayoutRect? _layoutRect;

    /// <summary>On top of the margin that all targets of the system have, in reference pixels.</summary>
    public float InteractionExcess => _interactionExcess;

    public bool IsDebug => _debug;

    public bool IsInteractive
    {
        get
        {
            if (_debug)
            {
                Log.Info($"{Object.Name}._interactive = {_interactive}");
                Log.Info($"{Object.Name}._interactiveControl = {_interactiveControl}");
                Log.Info($"{Object.Name}._visibleControl = {_visibleControl}");
            }
            return _interactive && _interactiveControl && _visibleControl;
        }
    }

    public LayoutRect LayoutRect => _layoutRect ??= Object.Get<LayoutRect>()!;

    protected ScaleTweenAnimatorArgs? ScaleTweenAnimatorArgs { get; private set; }

    protected LayoutAudio? LayoutAudio { get; private set; }

    /// <summary>Set by the controls above it, like the next one.</summary>
    public virtual void UpdateInteractive(bool value) => _interactiveControl = value;

    public virtual void UpdateVisible(bool value) => _visibleControl = value;

    public void SetScaleTweenAnimatorArgs(ScaleTweenAnimatorArgs args) => ScaleTweenAnimatorArgs = args;

    public void SetLayoutAudio(LayoutAudio audio) => LayoutAudio = audio;
}
