using Utils.Fx;
using Utils.Motions;
using Utils.Motions.Core;
using Utils.Motions.Core.PointClick;
using Utils.Tweens;
using Velko.Asyncs;

namespace MiniGames.Games.Gingerbread;

public delegate void GingerbreadSelectEvent(GingerbreadSelect sender, MotionEntryEventArgs e);

/// <summary>One of the shapes to choose from. The chosen one moves to where it is decorated.</summary>
public sealed class GingerbreadSelect : Component, IMotionEntryInit
{
    [FromScene] public float cycleOffset;
    [FromScene] public float pressIdleWeight = 0.5f;
    [FromScene] public float pressIdleWeightDuration = 0.2f;
    [FromScene] public string parameterCycleOffset = "CycleOffset";
    [FromScene] public string parameterPressed = "Pressed";
    [FromScene] public string parameterHide = "Hide";
    [FromScene] public string layerIdle = "Idle";
    [FromScene] public SceneObject view;
    [FromScene] private Animator _animator;
    [FromScene] private MotionEntryPointClick _motionEntry;
    private LayerWeightTween _layerWeight;
    private List<Highlight> _highlights = [];
    private List<Particles> _particles = [];

    public event GingerbreadSelectEvent? onClick;

    /// <summary>Its shape.</summary>
    public string id => Object.Get<Gingerbread>()!.id;

    public void MotionEntryInit()
    {
        _highlights = Object.FindAll<Highlight>(inactive: true);
        _particles = Object.FindAll<Particles>(inactive: true);
        _animator.Set(parameterCycleOffset, cycleOffset);
        _layerWeight = new LayerWeightTween(_animator, _animator.Layer(layerIdle));
        _motionEntry.onClick += (_, e) => onClick?.Invoke(this, e);
        _motionEntry.onEnter += (_, _) => Press();
        _motionEntry.onLeave += (_, _) => Idle();
    }

    public void Press() => SetPressed(true, pressIdleWeight);

    public void Idle() => SetPressed(false, 1);

    public void Finish()
    {
        _animator.Enabled = false;
        _motionEntry.allowMotion = false;
    }

    public void Hide()
    {
        _animator.Set(parameterHide, true);
        _motionEntry.allowMotion = false;
        RemoveEffects();
    }

    public void RemoveEffects()
    {
        foreach (var highlight in _highlights)
            highlight.SetHighlight(false);
        foreach (var particles in _particles)
            particles.Object.Active = false;
    }

    public AsyncState MoveToTarget(SceneObject target, float duration)
    {
        Tween.Scale(view, Vector3.One, duration).Play();
        return Planner.Chain()
            .AddTween(() => Tween.Line().With(Tween.Move(view, target.Position, duration).By(Ease.OutCubic)).With(Tween.Turn(view, target.Angles, duration).By(Ease.OutCubic)))
            .AddAction(RemoveEffects);
    }

    private void SetPressed(bool isPressed, float weight)
    {
        _animator.Set(parameterPressed, isPressed);
        _layerWeight.Do(weight, pressIdleWeightDuration).Play();
    }
}
