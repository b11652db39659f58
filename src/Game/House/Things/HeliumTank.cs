using Utils.Motions.Core.PointClick;

namespace Zuraverov.Guestroom;

/// <summary>Fills one balloon after the other, a little more at each tap.</summary>
public sealed class HeliumTank : Component
{
    private Balloon? _currentBalloon;
    private int _currentTapsCount;
    private float _scaleStep;

    [FromScene] public MotionEntryPointClick pointClick;
    [FromScene] public int maxTapsCount = 3;

    /// <summary>Those that wait to be filled.</summary>
    [FromScene] public List<Balloon> balloons = [];

    /// <summary>Those that float from the beginning. Popped, they come here too.</summary>
    [FromScene] public Balloon[] flying = [];
    [FromScene] public float balloonAnimDuration = 0.5f;
    [FromScene] public Speaker speaker;
    [FromScene] public Sound inflateSound;

    /// <summary>Where balloons hang, and the room into which they fly.</summary>
    [FromScene] public SceneObject valve, room;

    protected override void OnStarted()
    {
        _scaleStep = 1f / (maxTapsCount + 1);
        pointClick.onClick += (_, _) => Inflate();
        foreach (var balloon in balloons.Concat(flying))
        {
            balloon.onClick += Inflate;
            balloon.onExplosion += Take;
        }
        balloons.Shuffle();
        foreach (var balloon in balloons)
            Hang(balloon);
        Spawn();
    }

    private void Take(Balloon balloon)
    {
        Hang(balloon);
        balloons.Add(balloon);
        if (_currentBalloon == null)
            Spawn();
    }

    private void Hang(Balloon balloon)
    {
        balloon.rigidbodyComp.Kinematic = true;
        balloon.Object.MoveTo(valve);
        (balloon.Object.LocalPosition, balloon.Object.LocalRotation, balloon.Object.LocalScale) = (Vector3.Zero, Quaternion.Identity, Vector3.Zero);
    }

    private void Spawn()
    {
        _currentBalloon = balloons.FirstOrDefault();
        if (_currentBalloon == null)
            return;
        balloons.RemoveAt(0);
        _currentBalloon.isAttached = true;
        _currentTapsCount = 1;
        Grow(_currentBalloon);
    }

    private void Inflate()
    {
        speaker.PlayOnce(inflateSound);
        if (_currentBalloon is not { } balloon)
            return;
        _currentTapsCount++;
        Grow(balloon);
        if (_currentTapsCount <= maxTapsCount)
            return;
        balloon.DetachFromTank(room);
        Spawn();
    }

    private void Grow(Balloon balloon) => Tween.Scale(balloon.Object, Vector3.One * (_scaleStep * _currentTapsCount), balloonAnimDuration).By(Ease.OutBack);
}
