using Utils.Motions.Core.DragDrop;
using Utils.Motions.Core.DragDrop.Snapping;
using Zuraverov.Common.Bindings;

namespace Zuraverov.Common.Characters;

/// <summary>What a friend leaves behind when the panel calls: its place, its chair and what it held.</summary>
public sealed class HeroPanelState : Component
{
    private ItemsStateHelper _stateHelper;
    private List<Component?> _items = [];

    [FromScene] public MotionEntryDragDrop heroEntry;
    [FromScene] public DragSnappingGrid hands;
    [FromScene] public Animator animator;
    [FromScene] public string returnTrigger = "Stand";

    public void ManualAwake() => _stateHelper = new ItemsStateHelper(new ItemsStateModel(), new ItemsPositionsRange());

    public void InitContext()
    {
        _items = [heroEntry, heroEntry.snapping, hands, .. hands.snappingList.Select(binding => binding.entry)];
        _stateHelper.Init(_items);
    }

    public void FromScene()
    {
        InitContext();
        _stateHelper.FromScene();
    }

    public void ToScene()
    {
        // Meanwhile another friend may sit there.
        if (_items.RemoveAll(it => it is DragSnappingBase place && place != hands && !place.CheckEntry(heroEntry)) > 0)
            _stateHelper.Init(_items);
        heroEntry.ApplyOriginRotation();
        heroEntry.ApplyOriginScale();
        heroEntry.ApplyScaleJoint();
        _stateHelper.ToScene();
    }

    public void ToSceneAnimationState() => animator.Trigger(returnTrigger);

    public void HideSnappings() => hands.BreakSnapping();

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
}
