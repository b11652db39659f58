using Utils.Motions.Core.DragDrop;
using Utils.Motions.Core.DragDrop.Components;
using Utils.Motions.Core.DragDrop.Snapping;
using Velko.Asyncs;
using Zuraverov.Common.Bindings;
using Zuraverov.Common.SubGames;
using Zuraverov.Tutorials.Finger;
using Zuraverov.Tutorials.Finger.States;

namespace Zuraverov.Kitchen.SubGames.BakeBread;

/// <summary>All that belongs into the dough is put on the bench, the stove bakes, and out comes a loaf that looks different each time.</summary>
public sealed class BakeBreadScenario : SubGameScenarioBase
{
    // Where the ingredients were before the game.
    private readonly List<(MotionEntryDragDrop Thing, DragSnappingBase? Holder, Vector3 Place)> _borrowed = [];
    private readonly ItemsStateModel _before = new();
    private bool _isBaking;

    [FromScene] public List<DragSnappingPoint> points = [];
    [FromScene] public MotionEntryDragDrop breadEntry;
    [FromScene] public Picture[] breadRenderers = [];

    /// <summary>How loaves look, in their order.</summary>
    [FromScene] public Sprite[] breadMaterials = [];

    /// <summary>Of the next loaf.</summary>
    [FromScene] public int materialIndex;

    /// <summary>The stove.</summary>
    [FromScene] public Animator animator;
    [FromScene] public string animationTrigger = "Bake";

    /// <summary>What comes back after each loaf.</summary>
    [FromScene] public List<Animator> returnAnimators = [];
    [FromScene] public string returnTrigger = "Show";

    /// <summary>Seconds until the stove begins, of baking, and until the next loaf can be made.</summary>
    [FromScene] public float animationTimeout = 0.3f, restoreTimeout = 2, finishTimeout = 0.6f;

    /// <summary>Seconds in which the last loaf goes.</summary>
    [FromScene] public float scaleDuration = 0.2f;
    [FromScene] private MotionEntryDragDrop[] _ingredients = [];

    /// <summary>Where they stand during the game, within reach.</summary>
    [FromScene] private SceneObject[] _spots = [];

    [FromScene] private ItemsStateUserObject _houseItems;

    /// <summary>The loaf hops out of the stove to here.</summary>
    [FromScene] private SceneObject _oven, _breadSpot;

    /// <summary>After each loaf.</summary>
    public event Action? onSave;

    /// <summary>Puts the next look on the loaf.</summary>
    public void SetBreadMaterial()
    {
        if (FindNextMaterial() is { } look)
            foreach (var picture in breadRenderers)
                picture.Sprite = look;
    }

    /// <summary>The look that the loaf has now.</summary>
    public int GetMaterialIndex() => Math.Max(0, Array.FindIndex(breadMaterials, look => look == breadRenderers[0].Sprite));

    // At any moment: a loaf that was in the stove is there at once, and the ingredients are where they were.
    public override void Terminate()
    {
        base.Terminate();
        if (_isBaking)
            TakeOut();
        motionListenerInteractions.SetEnabled(true);
        foreach (var (thing, holder, place) in _borrowed)
            thing.GiveBack(holder, place);
        _borrowed.Clear();
    }

    // The program may end during the game: saves know the ingredients where they will be given back.
    protected override void OnCreated() => _houseItems.onCaptured += model =>
    {
        if (_borrowed.Count > 0)
            model.TakeAll(_before);
    };

    protected override AsyncChain OnExecute() => Planner.Chain(Object)
        .AddAction(Borrow)
        .AddAction(AllowTutorials)
        .AddAwait(state =>
        {
            Fetch();
            state.IsComplete = points.TrueForAll(IsFilled);
        })
        .AddAction(PutIn)
        .AddTimeout(scaleDuration)
        .AddAction(SetBreadMaterial)
        .AddTimeout(animationTimeout)
        .AddAction(animator.Trigger, animationTrigger)
        .AddTimeout(restoreTimeout)
        .AddAction(TakeOut)
        .AddTimeout(finishTimeout)
        .AddAction(motionListenerInteractions.SetEnabled, true);

    protected override AsyncState? ShowHand(VirtualFinger finger)
    {
        var place = points.Find(point => point.IsEmpty());
        var next = Array.Find(_ingredients, thing => !IsOnBench(thing));
        return place == null || next == null ? null : finger.WaitDrag(new WaitDragArgs(next.Object, place.Object, next, WaitDragMode.DragStart));
    }

    private static bool IsFilled(DragSnappingPoint point) => point.snapEntry is { isDrag: false, isMove: false };

    private bool IsOnBench(MotionEntryDragDrop thing) => thing.snapping is DragSnappingPoint place && points.Contains(place);

    private void Borrow()
    {
        if (_borrowed.Count > 0)
            return;
        Remember();
        for (int i = 0; i < _ingredients.Length; i++)
        {
            var thing = _ingredients[i];
            _borrowed.Add((thing, thing.snapping, thing.Object.Position));
            if (!IsOnBench(thing))
                Bring(i);
        }
    }

    private void Remember()
    {
        DragSnappingBase[] places = [.. points, .. _ingredients.Select(thing => thing.snapping).OfType<DragSnappingBase>()];
        var held = places.OfType<DragSnappingGrid>().SelectMany(hands => hands.snappingList).Select(binding => binding.entry);
        var state = new ItemsStateHelper(_before, new ItemsPositionsRange());
        state.Init([.. _ingredients.Concat(held).Concat<Component?>(places).Distinct()]);
        state.FromScene();
    }

    // Some may be flung out of sight.
    private void Fetch()
    {
        for (int i = 0; i < _ingredients.Length; i++)
            if (!IsOnBench(_ingredients[i]) && !_ingredients[i].IsInReach())
                Bring(i);
    }

    private void Bring(int ingredient)
    {
        _ingredients[ingredient].PutAt(_spots[ingredient].Position);
        returnAnimators[ingredient].Trigger("Drop");
    }

    private void PutIn()
    {
        _isBaking = true;
        motionListenerInteractions.SetEnabled(false);
        breadEntry.Object.Get<Animator>()!.Trigger("Hide");
    }

    private void TakeOut()
    {
        _isBaking = false;
        for (int i = 0; i < _ingredients.Length; i++)
            _ingredients[i].PutAt(_spots[i].Position);
        foreach (var it in returnAnimators)
            it.Trigger(returnTrigger);
        breadEntry.PutAt(_oven.Position);
        breadEntry.Object.Get<Animator>()!.Trigger("Show");
        breadEntry.FindDragDropComponent<DragDropComponentMoveToPosition>()!.Move(_breadSpot.Position);
        onSave?.Invoke();
    }

    private Sprite? FindNextMaterial()
    {
        if (breadMaterials.Length == 0)
            return null;
        if (materialIndex < 0 || materialIndex >= breadMaterials.Length)
            materialIndex = 0;
        return breadMaterials[materialIndex++];
    }
}
