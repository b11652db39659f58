using Utils.Motions.Core.DragDrop;
using Velko.Asyncs;

namespace Zuraverov.Common;

/// <summary>A cup for tea. The friend who gets a full one drinks it up.</summary>
public sealed class Cup : Component
{
    private bool _isDrunk;

    [FromScene] public MotionEntryDragDrop dragDrop;

    /// <summary>Seen while it is full.</summary>
    [FromScene] public SceneObject tea;
    [FromScene] public Speaker speaker;
    [FromScene] public Sound slurp;

    /// <summary>Seconds.</summary>
    [FromScene] public float fillingDuration = 1.2f;

    public bool isFull
    {
        get => tea.Active;
        set => tea.Active = value;
    }

    /// <summary>Only takes its time.</summary>
    public Tween Filling() => Tween.Line().Wait(fillingDuration);

    public AsyncChain Fill() => Planner.Chain(Object).AddTween(Filling).AddAction(() => isFull = true, CommandAttributes.InvokeOnTerminate);

    protected override void OnCreated() => dragDrop.onFinish += (_, _) =>
    {
        // Hands belong to the friend above them.
        if (isFull && !_isDrunk && dragDrop.snapping is { } hands && hands.Object.Parent?.Find<Character>() is { } friend)
            Drink(friend);
    };

    private void Drink(Character friend)
    {
        _isDrunk = true;
        speaker.PlayOnce(slurp);
        Planner.Chain(Object).AddPromise(friend.EatAsync).AddAction(() => isFull = _isDrunk = false, CommandAttributes.InvokeOnTerminate).AddPromise(friend.HopAsync);
    }
}
