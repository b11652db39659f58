using Quarn.Core.Asyncs;

namespace MiniGames.Games.FruitSlicer;

/// <summary>
/// The prickly one should be left alone: it sneezes, its prickles fly off, and there it stands in its pants and giggles. The game stands still meanwhile.
/// </summary>
public sealed class SliceableBomb : SliceableObject
{
    [FromScene] private ThrowableObject _flight;
    [FromScene] private Animator _animation;
    [FromScene] private float _sneezeSeconds = 1.3f;
    [FromScene] private float _screenShakeDelay = 0.3f;
    [FromScene] private float _screenShakeDuration = 0.6f;
    [FromScene] private float _screenShakeStrength = 0.8f;

    /// <summary>To the nearer side, in units a second.</summary>
    [FromScene] private Vector3 _hop = new(8, 9, 0);
    [FromScene] private float _hopGravity = 18;
    [FromScene] private float _recoverSeconds = 0.35f;

    /// <summary>New prickles pop out, and it hops out of the picture.</summary>
    public async Promise LeaveAsync()
    {
        _animation.Trigger("Recover");
        await Timeline.Delay(_recoverSeconds);
        _flight.Throw(Object.Position.X < 0 ? _hop with { X = -_hop.X } : _hop, _hopGravity, 0);
    }

    protected override async Promise OnSlice(SliceArgs args)
    {
        _flight.Throw(Vector3.Zero, 0, 0);
        Object.Angles = Vector3.Zero;
        _animation.Trigger("Sneeze");
        if (Camera.Main is { } camera)
            _ = Tween.Shake(camera.Object, Pose.Rotation, Vector3.UnitZ * _screenShakeStrength, _screenShakeDuration).After(_screenShakeDelay).Unscaled();
        await Timeline.Delay(_sneezeSeconds, unscaled: true);
    }
}
