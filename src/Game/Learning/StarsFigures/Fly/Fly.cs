using Quarn.Core;
using Quarn.Core.Asyncs;
using RodIroze.Games.StarsFigures.Star;

namespace RodIroze.Games.StarsFigures.Fly;

/// <summary>Buzzes through the picture. Touched by a finger or a star it hops and hurries away.</summary>
[Needs(typeof(PathMove))]
public sealed class Fly : Component, IFactoryInit<FlyCreateArgs>
{
    private const float HopHeight = 2;
    private const float HopSeconds = 0.5f;

    [FromScene] private TriggerAnimator _triggerAnimator;
    [FromScene] private FlyTrigger _flyTrigger;
    [FromScene] private StarPointerEvents _pointerEvents;
    [FromScene] private bool _unscaledTime;
    private PathMove _flyPathMove;
    private FlyCreateArgs _args;
    private bool _collision;
    private int _contactsLimit = 3;
    private float _velocityBoost = 1;

    public void Init(FlyCreateArgs args)
    {
        _args = args;
        _contactsLimit = args.ContactsLimit;
        _velocityBoost = args.VelocityBoost;
        _flyPathMove.SetPath(args.Path);
        Object.Promise(Run);
    }

    public async Promise Run()
    {
        await _flyPathMove.MoveTo(1, _flyPathMove.TotalLength / _args.MoveVelocity);
        Object.Destroy();
    }

    public async Promise RunToEnd()
    {
        float way = _flyPathMove.TotalLength * (1 - _flyPathMove.GetPosition());
        await _flyPathMove.MoveTo(1, way / (_args.MoveVelocity * _velocityBoost));
        Object.Destroy();
    }

    public async Promise Collision()
    {
        var hop = Tween.Jump(Object, Object.Position, HopHeight, HopSeconds);
        await (_unscaledTime ? hop.Unscaled() : hop).ToPromise();
        await RunToEnd();
    }

    public async Promise CollisionTimeout()
    {
        await Timeline.Delay(_args.ContactsTimeout, _unscaledTime);
        _collision = false;
    }

    protected override void OnCreated()
    {
        _flyPathMove = Object.Get<PathMove>()!;
        _flyTrigger.TriggerEnter += OnContact;
        _pointerEvents.Click += OnContact;
    }

    private void OnContact()
    {
        if (_collision || _contactsLimit <= 0)
            return;
        _contactsLimit--;
        _velocityBoost++;
        _triggerAnimator.Run();
        Object.CancelPromise(Run);
        _collision = true;
        Object.Promise(Collision);
        Object.Promise(CollisionTimeout);
    }
}
