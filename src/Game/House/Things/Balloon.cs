using Utils.Motions.Core.PointClick;

namespace Zuraverov.Guestroom;

/// <summary>Hangs on the helium bottle until it is full, then floats about the room until a tap pops it.</summary>
public sealed class Balloon : Component
{
    private Vector3 _middle;
    private bool _isPopping;

    [FromScene] public MotionEntryPointClick pointClick;

    /// <summary>How hard it leaves the bottle.</summary>
    [FromScene] public float flyingSpeed = 90;

    /// <summary>Above the first height it is pushed down, below the second one up, with a force by chance between two.</summary>
    [FromScene] public float flyingTop = 5.6f, flyingDown = 4.6f;
    [FromScene] public Vector2 flyingTopForce = new(0.4f, 1.2f), flyingDownForce = new(0.4f, 1.2f);

    /// <summary>Beyond these it is pushed back.</summary>
    [FromScene] public float left, right;
    [FromScene] public bool isAttached;
    [FromScene] public Particles particles;
    [FromScene] public Speaker speaker;
    [FromScene] public Sound explosionSound, detachSound;
    [FromScene] public Body rigidbodyComp;

    /// <summary>Tapped while it hangs on the bottle.</summary>
    public event Action? onClick;

    /// <summary>It has popped, and can be filled anew.</summary>
    public event Action<Balloon>? onExplosion;

    /// <summary>Up and away, into the room.</summary>
    public void DetachFromTank(SceneObject room)
    {
        if (!isAttached)
            return;
        isAttached = false;
        Object.MoveTo(room);
        rigidbodyComp.Kinematic = false;
        rigidbodyComp.Push(new Vector3(Dice.Float(-1, 1), 1, 0) * flyingSpeed);
        speaker.PlayOnce(detachSound);
    }

    protected override void OnCreated() => pointClick.onClick += (_, _) =>
    {
        if (isAttached)
            onClick?.Invoke();
        else if (!_isPopping)
            Pop();
    };

    protected override void OnStep()
    {
        if (rigidbodyComp.Kinematic || !pointClick.isMotionAllowed)
            return;
        var place = Object.LocalPosition;
        if (place.Y >= flyingTop)
            rigidbodyComp.Push(-Vector3.UnitY * Dice.Float(flyingTopForce.X, flyingTopForce.Y));
        else if (place.Y <= flyingDown)
            rigidbodyComp.Push(Vector3.UnitY * Dice.Float(flyingDownForce.X, flyingDownForce.Y));
        if (place.X < left || place.X > right)
            rigidbodyComp.Push(Vector3.UnitX * (place.X < left ? flyingDownForce.Y : -flyingDownForce.Y));
    }

    private void Pop()
    {
        _isPopping = true;
        _middle = Object.Get<Collider>()!.Bounds.Center;
        Tween.Line().Then(Tween.Scale(Object, Object.LocalScale * 1.1f, 0.1f)).Call(Burst).Wait(0.5f).Call(() =>
        {
            _isPopping = false;
            onExplosion?.Invoke(this);
        });
    }

    private void Burst()
    {
        Object.LocalScale = Vector3.Zero;
        particles.Object.Position = _middle;
        particles.Play();
        speaker.PlayOnce(explosionSound);
    }
}
