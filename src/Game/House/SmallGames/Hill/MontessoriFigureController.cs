using Quarn.Core.Asyncs;
using Utils.Motions.Core.PointClick;

namespace Zuraverov.Subgames.HillMontessori;

/// <summary>A wooden figure: waits in the queue on the hill, slides down and comes back.</summary>
public sealed class MontessoriFigureController : Component
{
    private bool _isMoving;

    [FromScene] public Animator animator;
    [FromScene] public MotionEntryPointClick motionEntryPointClick;

    /// <summary>What the slide moves.</summary>
    [FromScene] public SceneObject art;

    /// <summary>Where it begins.</summary>
    [FromScene] public Vector3 animStartPosition;
    [FromScene] public float startAnimTime = 0.3f, animTime = 0.2f;
    [FromScene] public int id;

    /// <summary>It is back from its slide.</summary>
    public event Action<MontessoriFigureController>? onPushPosition;

    /// <summary>Its place in the queue.</summary>
    public int currentPos { get; set; }

    public bool isMoving => _isMoving || animator.Enabled;

    public async void Roll()
    {
        motionEntryPointClick.isWaiting = true;
        await MoveAsync(animStartPosition, startAnimTime);
        animator.Enabled = true;
        animator.Play("MontessoriFigureClick");
    }

    public async void MoveTo(Vector3 place) => await MoveAsync(place, animTime);

    /// <summary>The slide calls it at its end.</summary>
    public void EmitPushPosition()
    {
        // From now on the figure is where it is seen.
        Object.Position = art.Position;
        art.LocalPosition = Vector3.Zero;
        currentPos = 0;
        animator.Enabled = false;
        motionEntryPointClick.isWaiting = false;
        onPushPosition?.Invoke(this);
    }

    protected override void OnEnabled() => animator.Enabled = false;

    private async Promise MoveAsync(Vector3 place, float seconds)
    {
        _isMoving = true;
        await Tween.Move(Object, place, seconds, local: true).By(Ease.InOutSine);
        _isMoving = false;
    }
}
