using Quarn.Core.Asyncs;

/// <summary>A letter to drag. Let go anywhere but over its gap, it glides home.</summary>
public sealed class LooseLetter : LooseThing
{
    [FromScene] private float _jumpSeconds = 0.45f;
    [FromScene] private float _jumpHeight = 1.5f;
    private Vector3 _home;

    protected override Vector3 Home => _home;

    /// <summary>Jumps there and stays.</summary>
    public async Promise JumpAsync(Vector3 to)
    {
        IsBlocked = true;
        await Tween.Jump(Object, to, _jumpHeight, _jumpSeconds).ToPromise();
        Animator.Trigger("Bounce");
    }

    public async Promise GoHomeAsync()
    {
        Raise();
        await FlyHome().ToPromise();
        Animator.Trigger("Wrong");
        IsBlocked = false;
    }

    protected override void OnCreated() => _home = Object.Position;

    protected override void OnTaken()
    {
    }
}
