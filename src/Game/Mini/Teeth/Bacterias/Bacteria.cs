using Quarn.Core;
using Utils.Motions.Slash;
using Velko.Asyncs;

namespace MiniGames.Games.Teeth.ClearTeeth;

/// <summary>A cheeky little guest. What it does is up to its behaviours.</summary>
public sealed class Bacteria : Component
{
    private Vector3 _originScale;
    private bool _immortal;

    [FromScene] public RangeFloat scaleRange = new(0.9f, 1.1f);
    [FromScene] public AsyncBehaviourBacteria behaviour;

    /// <summary>Some sit in one, and all float away in one.</summary>
    [FromScene] public SceneObject bubble;
    [FromScene] private bool _hasBubble;
    [FromScene] private SceneObject _calm, _brushed;

    /// <summary>Of the ball that a stroke must cross.</summary>
    [FromScene] private float _cutRadius = 1.1f;

    public BacteriaDieReason dieReason => behaviour.dieReason;

    public void OnItemInit()
    {
        _originScale = Object.LocalScale;
        behaviour.Inject(this);
        Object.Active = false;
    }

    public void OnItemQuery()
    {
        Tween.Kill(Object);
        Object.LocalScale = _originScale * scaleRange.Random();
        bubble.Active = _hasBubble;
        _immortal = false;
        ShowBrushed(false);
    }

    public AsyncState Run()
    {
        Object.Active = true;
        return behaviour.Run();
    }

    public void SetImmortal(bool value) => _immortal = value;

    /// <summary>With foam on its head and its eyes shut, or as cheeky as ever.</summary>
    public void ShowBrushed(bool value) => (_brushed.Active, _calm.Active) = (value, !value);

    /// <summary>None while it can't be cut.</summary>
    public TrailIntersectionArgs? GetTrailIntersectionArgs(Camera camera) =>
        _immortal || dieReason != BacteriaDieReason.None ? null : new TrailIntersectionArgs(camera, Object.Position, _cutRadius * Object.Scale.X);
}
