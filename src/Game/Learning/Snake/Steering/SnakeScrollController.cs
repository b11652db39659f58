using Quarn.Core.Asyncs;
using Quarn.Patterns.EventBus;

namespace RodIroze.Games.Snake;

/// <summary>The worm stays where it is, and the world glides past it. Speed and direction follow the finger softly.</summary>
public sealed class SnakeScrollController : Component
{
    /// <summary>Shares of the difference a second.</summary>
    [FromScene] private float _lerpDirectionK = 20;
    [FromScene] private float _lerpVelocityK = 5;
    /// <summary>After a tap the worm glides on for so many seconds.</summary>
    [FromScene] private float _instantVelocityDuration = 3;
    /// <summary>Then it loses so much speed a second.</summary>
    [FromScene] private float _instantVelocityDeceleration = 1;
    /// <summary>Its crawling is loudest at this speed.</summary>
    [FromScene] private float _soundPitchMaxVelocity = 7;
    [FromScene] private float _soundMaxVolume = 0.5f;
    [FromScene] private float _soundMinVelocity = 0.2f;
    [FromScene] private Speaker _crawling;
    [Inject] private IEventBus _eventBus;
    private IScrollListener[] _scrollListeners = [];
    private Vector2 _direction;
    private float _velocity, _inputVelocity, _inputInstantVelocity, _instantVelocityTimer;
    private float _velocityScale = 1;

    /// <summary>Where it wants to go.</summary>
    public Vector2 Direction { get; set; }

    /// <summary>Goes on until something else is wanted.</summary>
    public void QueryVelocity(float velocity) => (_inputVelocity, _inputInstantVelocity, _instantVelocityTimer) = (velocity, 0, 0);

    /// <summary>Glides for some seconds.</summary>
    public void InstantVelocity(float velocity) => (_inputVelocity, _inputInstantVelocity, _instantVelocityTimer) = (0, velocity, _instantVelocityDuration);

    /// <summary>A glide begins to slow down.</summary>
    public void StopInstant() => _instantVelocityTimer = 0;

    public async Promise ScaleVelocity(float velocityScale, float duration)
    {
        _velocityScale = velocityScale;
        await Timeline.Delay(duration);
        _velocityScale = 1;
    }

    protected override void OnCreated()
    {
        _scrollListeners = [.. Object.FindAll<IScrollListener>()];
        _eventBus.Subscribe<SnakeStunEvent>(e => Object.Promise(ScaleVelocity, e.VelocityScale, e.Duration));
    }

    protected override void OnFrame()
    {
        float dt = Clock.Delta;
        _velocity = Follow(_velocity, _velocityScale * (_inputVelocity + _inputInstantVelocity), _lerpVelocityK * dt);
        _direction = new Vector2(Follow(_direction.X, Direction.X, _lerpDirectionK * dt), Follow(_direction.Y, Direction.Y, _lerpDirectionK * dt));
        if (_instantVelocityTimer > 0)
            _instantVelocityTimer -= dt;
        else
            _inputInstantVelocity = MathF.Max(_inputInstantVelocity - _instantVelocityDeceleration * dt, 0);

        var velocity = _direction * _velocity;
        foreach (var listener in _scrollListeners)
            listener.UpdateScroll(velocity * dt, dt);
        // While the game rests, so does the worm.
        Sound(dt > 0 ? velocity.Length() : 0);
    }

    private static float Follow(float value, float goal, float share)
    {
        const float Near = 0.001f;
        float next = value + (goal - value) * Math.Clamp(share, 0, 1);
        return MathF.Abs(goal - next) < Near ? goal : next;
    }

    private void Sound(float speed)
    {
        _crawling.Volume = Math.Clamp(speed / _soundPitchMaxVelocity, 0, 1) * _soundMaxVolume;
        bool isCrawling = speed > _soundMinVelocity;
        if (isCrawling == _crawling.IsPlaying)
            return;
        if (isCrawling)
            _crawling.Play();
        else
            _crawling.Stop();
    }
}
