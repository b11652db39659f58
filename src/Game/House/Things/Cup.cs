using Utils.Motions.Core.DragDrop;
using Velko.Asyncs;
using Zuraverov.Common.Bindings;
using Zuraverov.Common.Characters;

namespace Zuraverov.Common;

/// <summary>A cup for tea. The friend who gets a full one drinks it up.</summary>
public sealed class Cup : Component
{
    [FromScene] public MotionEntryDragDrop dragDrop;

    /// <summary>Seen while it is full.</summary>
    [FromScene] public SceneObject tea;
    [FromScene] public Speaker speaker;
    [FromScene] public Sound slurp;
    [FromScene] private ItemsStateUserObject _houseItems;

    /// <summary>Seconds.</summary>
    [FromScene] public float fillingDuration = 1.2f, tasteSeconds = 0.5f;

    public bool isFull
    {
        get => tea.Active;
        set => tea.Active = value;
    }

    /// <summary>Only takes its time.</summary>
    public Tween Filling() => Tween.Line().Wait(fillingDuration);

    // No finger need be there, after which the house would save.
    public AsyncChain Fill() => Planner.Chain(Object).AddTween(Filling).AddAction(() => isFull = true, CommandAttributes.InvokeOnTerminate).AddAction(_houseItems.Save);

    protected override void OnCreated() => dragDrop.onFinish += (_, _) =>
    {
        if (isFull && dragDrop.snapping?.Object.Get<FriendMeal>() != null)
            Planner.Chain(Object).AddTimeout(tasteSeconds).AddAction(() => speaker.PlayOnce(slurp)).AddTimeout(tasteSeconds).AddAction(() => isFull = false).AddAction(_houseItems.Save);
    };
}
