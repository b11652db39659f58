using Utils.Motions.Core;
using Utils.Motions.Core.DragDrop.Snapping;
using Utils.Motions.Core.PointClick.Components;

namespace Zuraverov.Config;

/// <summary>Makes a thing of the house look and behave as far as it is won: pale and shut, with a gift on it, or real.</summary>
public sealed class ZuraVerovItemBinder : Component
{
    private const string Amount = "_Amount";

    private readonly List<ZuraVerovMaterialBinding> _materials = [];
    private ZuraVerovItemStatus _currentStatus;
    private bool _hasIcon;

    /// <summary>The doors and lids that hide it. The gift on it is seen only while all are open.</summary>
    [FromScene] public PointClickComponentBoolState[] openItems = [];

    /// <summary>Where it is seen, unless that is its middle.</summary>
    [FromScene] public SceneObject? boundsTarget;

    /// <summary>What belongs to it besides itself.</summary>
    public List<SceneObject> references { get; } = [];

    /// <summary>One of the doors has opened or shut.</summary>
    public event Action? onOpened;

    /// <summary>A locked thing is tapped.</summary>
    public event Action<ZuraVerovItemBinder>? onLockedItemClick;

    public ZuraVerovItem dataModel { get; private set; }

    /// <summary>Lies over the locked thing and takes its taps.</summary>
    public LockedThing lockEntry { get; private set; }

    private IEnumerable<DragSnappingBase> Places => references.SelectMany(it => it.GetAll<DragSnappingBase>());

    /// <summary>The first one that was drawn for it.</summary>
    public Picture? Picture => _materials.Select(binding => binding.renderer).OfType<Picture>().FirstOrDefault();

    public Vector3 Center => boundsTarget != null ? boundsTarget.Position : _materials.Count == 0 ? Object.Position : _materials[0].renderer.Bounds.Center;

    /// <param name="hasIcon">One thing of each gift says that it waits.</param>
    public void Init(ZuraVerovItem item, LockedThing locker, Material locked, Material appear, bool hasIcon)
    {
        (dataModel, lockEntry, _hasIcon) = (item, locker, hasIcon);
        foreach (var picture in Object.FindAll<Picture>(inactive: true).Where(picture => picture.Object.FindUp<LockedThing>() == null))
            _materials.Add(new ZuraVerovMaterialBinding(picture, locked, appear));
        locker.entry.onClick += (_, _) => onLockedItemClick?.Invoke(this);
        foreach (var door in openItems)
            door.onOpen += _ =>
            {
                ShowReceivedIcon(true);
                onOpened?.Invoke();
            };
    }

    public void SetStatus(ZuraVerovItemStatus status)
    {
        _currentStatus = status;
        bool placed = status.HasFlag(ZuraVerovItemStatus.Rewarded);
        foreach (var entry in Object.FindAll<MotionEntry>().Where(entry => entry != lockEntry.entry))
            entry.motionLocks.Deny(this, !placed);
        foreach (var place in Object.FindAll<DragSnappingBase>().Concat(Places))
            place.motionLocks.Deny(this, !placed);
        foreach (var binding in _materials)
            binding.renderer.Materials = placed ? binding.originMaterials : binding.lockedMaterials;
        lockEntry.Object.Active = !placed;
        foreach (var door in openItems)
            door.SetUnscaled(false);
        ShowReceivedIcon(true);
    }

    /// <summary>What is won much later isn't in the house yet.</summary>
    public void SetPresent(bool value)
    {
        Object.Active = value;
        references.ForEach(it => it.Active = value);
        // A friend may sit there since the beginning.
        if (!_currentStatus.HasFlag(ZuraVerovItemStatus.Rewarded))
            foreach (var place in Places.OfType<DragSnappingPoint>().Where(place => place.snapEntry != null && place.snapEntry.isMotionAllowed))
                place.BreakSnapping();
    }

    public bool IsOpen() => Array.TrueForAll(openItems, door => door.isOpen);

    /// <summary>So that it is seen how it comes, while time stands still.</summary>
    public void Open()
    {
        foreach (var door in openItems)
        {
            door.SetUnscaled(true);
            door.Open();
        }
    }

    /// <summary>The gift on a thing that waits on the reward map.</summary>
    public void ShowReceivedIcon(bool value) =>
        lockEntry.ShowGift(value && _hasIcon && IsOpen() && _currentStatus.HasFlag(ZuraVerovItemStatus.Received) && !_currentStatus.HasFlag(ZuraVerovItemStatus.Rewarded));

    /// <summary>It comes out of white light.</summary>
    public void Appear(float seconds)
    {
        SetPresent(true);
        lockEntry.Object.Active = false;
        foreach (var binding in _materials)
        {
            binding.renderer.Materials = binding.appearMaterials;
            foreach (var material in binding.appearMaterials)
                Tween.Float(() => material.Get<float>(Amount), value => material.Set(Amount, value), 0, seconds).Unscaled();
        }
    }
}
