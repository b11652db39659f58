using Utils.Motions.Core;
using Utils.Motions.Core.DragDrop;
using Utils.Motions.Core.DragDrop.Snapping;
using Zuraverov.Common.Bindings;

namespace Zuraverov.Common.Characters;

/// <summary>What a friend leaves behind when the panel calls: its place, its chair, what it held and wore.</summary>
public sealed class HeroPanelState : Component
{
    private readonly List<MotionEntryDragDropBase> _left = [];
    private ItemsStateModel _stateModel;
    private ItemsStateHelper _stateHelper;
    private List<Component?> _items = [];
    private float _handsScale;

    [FromScene] public MotionEntryDragDrop heroEntry;
    [FromScene] public DragSnappingGrid hands;
    [FromScene] public DragSnappingPoint hat;
    [FromScene] public Animator animator;
    [FromScene] public string returnTrigger = "Stand";

    public void ManualAwake() => _stateHelper = new ItemsStateHelper(_stateModel = new ItemsStateModel(), new ItemsPositionsRange());

    public void InitContext()
    {
        // From the last time, if the friend was taken out then.
        _left.ForEach(entry => entry.onStart -= Forget);
        _left.Clear();
        _left.AddRange(hands.snappingList.Select(binding => binding.entry));
        if (hat.snapEntry != null)
            _left.Add(hat.snapEntry);
        _items = [heroEntry, heroEntry.snapping, hands, hat, .. _left];
        _stateHelper.Init(_items);
    }

    public void FromScene()
    {
        InitContext();
        _stateHelper.FromScene();
        _left.ForEach(entry => entry.onStart += Forget);
    }

    public void ToScene()
    {
        // Meanwhile another friend may sit there.
        if (_items.RemoveAll(it => it is DragSnappingBase place && place != hands && place != hat && !place.CheckEntry(heroEntry)) > 0)
            _stateHelper.Init(_items);
        heroEntry.ApplyOriginRotation();
        heroEntry.ApplyOriginScale();
        heroEntry.ApplyScaleJoint();
        _stateHelper.ToScene();
    }

    /// <summary>The friend is only away for a moment: saves know it where it will be again.</summary>
    public void WriteTo(ItemsStateModel model)
    {
        model.Release(StateIdentifier.GetId(heroEntry));
        model.Take(_stateModel);
    }

    public void ToSceneAnimationState() => animator.Trigger(returnTrigger);

    public void HideSnappings()
    {
        hands.BreakSnapping();
        hat.BreakSnapping();
        // In hands things are smaller.
        _left.ForEach(entry => entry.ApplyOriginScale());
    }

    public void SpeedAnimation(float value) => animator.Speed = value;

    public void InvokeSnappingsFixedUpdate()
    {
        foreach (var place in _items.OfType<DragSnappingBase>())
            place.InvokeFixedUpdate();
    }

    public void ApplyJoints()
    {
        foreach (var entry in _items.OfType<MotionEntryDragDropBase>())
            entry.ApplyScaleJoint();
    }

    protected override void OnCreated() => _handsScale = hands.entriesScale;

    // In the panel a friend is small, and so is what it holds and wears.
    protected override void OnStep()
    {
        float size = heroEntry.Object.LocalScale.X / heroEntry.originScale.X;
        hands.entriesScale = _handsScale * size;
        if (hat.snapEntry is { isDrag: false } worn)
            worn.ApplyScale(worn.originScale * size);
    }

    // The child plays with what the friend has left.
    private void Forget(MotionEntry entry, MotionEntryEventArgs args) => _stateModel.Forget(StateIdentifier.GetId(entry));
}
