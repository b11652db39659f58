using Quarn.Core;
using Quarn.Core.Asyncs;

namespace MiniGames.Games.Quarn;

/// <summary>A heart. It lies on the ground for a while, blinks and is gone.</summary>
public sealed class Remedy : ProjectileBase
{
    [FromScene] private Animator _animator;
    [FromScene] private float _lieSeconds = 1;
    [FromScene] private RangeFloat _blinkSeconds = new(3, 5);

    public override bool IsCollectible => true;

    public override AudioName ShieldSound => AudioName.ShieldReflectRemedy;

    public override void OnContact(in Contact contact)
    {
        if (contact.Other.Object.Get<RemedyGround>() == null)
            return;
        Movement.Stop();
        Object.Promise(DestroyAfterBlink);
    }

    protected override void OnLaunched() => _animator.Set("Blink", false);

    protected override void OnDisabled() => Object.CancelPromise(DestroyAfterBlink);

    private async Promise DestroyAfterBlink()
    {
        await Timeline.Delay(_lieSeconds);
        _animator.Set("Blink", true);
        await Timeline.Delay(_blinkSeconds.Random());
        SendOnDestroy(byPlayer: false);
    }
}

/// <summary>Marks the ground on which hearts land.</summary>
public sealed class RemedyGround : Component;
