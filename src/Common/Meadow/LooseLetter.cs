using Quarn.Core.Asyncs;

/// <summary>A letter to drag. Let go anywhere but over its gap, it glides home.</summary>
public sealed class LooseLetter : Component, IDraggable
{
    [FromScene] private Animator _animator;
    [FromScene] private float _homeSeconds = 0.3f;
    [FromScene] private float _jumpSeconds = 0.45f;
    [FromScene] private float _jumpHeight = 1.5f;

    private Vector3 _home, _grip;
    private bool _isPlaced;

    public void OnBeginDrag(Pointer pointer)
    {
        Tween.Kill(Object);
        _grip = Object.Position - PlaceOf(pointer, pointer.Start);
        _animator.Set("Drag", true);
    }

    public void OnDrag(Pointer pointer) => Object.Position = PlaceOf(pointer, pointer.Position) + _grip;

    public void OnEndDrag(Pointer pointer)
    {
        _animator.Set("Drag", false);
        if (!_isPlaced)
            GoHomeAsync().Forget();
    }

    /// <summary>Jumps there and stays.</summary>
    public async Promise JumpAsync(Vector3 to)
    {
        _isPlaced = true;
        await Tween.Jump(Object, to, _jumpHeight, _jumpSeconds).ToPromise();
        _animator.Trigger("Bounce");
    }

    public async Promise GoHomeAsync()
    {
        _isPlaced = false;
        await Tween.Move(Object, _home, _homeSeconds).ToPromise();
        _animator.Trigger("Wrong");
    }

    protected override void OnCreated() => _home = Object.Position;

    private static Vector3 PlaceOf(Pointer pointer, Vector2 pixel) => pointer.Camera!.ToWorld(new Vector3(pixel, -pointer.Camera.Object.Position.Z));
}
