using QuarnUser;
using Utils.Motions.Core.DragDrop;
using Utils.Motions.Core.DragDrop.Snapping;
using Utils.Motions.Core.PointClick.Components;
using Zuraverov.Bathroom;
using Zuraverov.Childroom;
using Zuraverov.Common.Clicks;
using Zuraverov.Items;

namespace Zuraverov.Common.Bindings;

/// <summary>Where everything in the house was left. Things come before the places that hold them.</summary>
public sealed class ItemsStateModel : UserModel
{
    public ItemsStateMotionEntryDragDrop dragModels = new();
    public ItemsStatePointClickBoolState clickBoolStateModels = new();
    public ItemsStateDragSnappingGrid snappingGridModels = new();
    public ItemsStateDragSnappingPoint snappingPointModels = new();
    public ItemsStateDragSnappingStack snappingStackModels = new();
    public ItemsStateWindowsRouterModel windowsRoutersModels = new();
    public ItemsStateFlowerModel flowersModels = new();
    public ItemsStateCup cupModels = new();
    public ItemsStateRailway railwayModels = new();

    internal IItemsState[] All =>
    [
        dragModels, clickBoolStateModels, snappingGridModels, snappingPointModels, snappingStackModels, windowsRoutersModels, flowersModels, cupModels, railwayModels,
    ];

    /// <summary>Takes over what another one knows better, except places that hold something else by now.</summary>
    internal void Take(ItemsStateModel other)
    {
        dragModels.Take(other.dragModels);
        snappingGridModels.Take(other.snappingGridModels, grid => grid.entries.Length == 0);
        snappingPointModels.Take(other.snappingPointModels, point => string.IsNullOrEmpty(point.entryId));
    }

    /// <summary>Takes over all that another one knows, also of places that hold something else by now.</summary>
    internal void TakeAll(ItemsStateModel other)
    {
        dragModels.Take(other.dragModels);
        snappingGridModels.Take(other.snappingGridModels);
        snappingPointModels.Take(other.snappingPointModels);
        snappingStackModels.Take(other.snappingStackModels);
    }

    /// <summary>This thing has gone its own way since then.</summary>
    internal void Forget(string id)
    {
        dragModels.models = [.. dragModels.models.Where(model => model.id != id)];
        Release(id);
    }

    /// <summary>No place holds it.</summary>
    internal void Release(string id)
    {
        foreach (var grid in snappingGridModels.models)
            grid.entries = [.. grid.entries.Where(slot => slot.entryId != id)];
        foreach (var point in snappingPointModels.models)
            if (point.entryId == id)
                point.entryId = null;
    }
}

public sealed class ItemsStateMotionEntryDragDrop : ItemsState<EntryDragDropDataModel, MotionEntryDragDrop>;

public sealed class ItemsStatePointClickBoolState : ItemsState<PointClickBoolStateModel, PointClickComponentBoolState>;

public sealed class ItemsStateDragSnappingGrid : ItemsState<SnappingGridModel, DragSnappingGrid>;

public sealed class ItemsStateDragSnappingPoint : ItemsState<SnappingPointModel, DragSnappingPoint>;

public sealed class ItemsStateDragSnappingStack : ItemsState<SnappingStackModel, DragSnappingStack>;

public sealed class ItemsStateWindowsRouterModel : ItemsState<WindowsRouterModel, WindowsRouter>;

public sealed class ItemsStateFlowerModel : ItemsState<FlowerModel, Flower>;

public sealed class ItemsStateCup : ItemsState<CupModel, Cup>;

public sealed class ItemsStateRailway : ItemsState<RailwayModel, Railway>;

public sealed class EntryDragDropDataModel : ItemDataModel, IModelToItem<MotionEntryDragDrop>, IModelFromItem<MotionEntryDragDrop>
{
    public Vector3 position;

    public void ToItem(ItemState<MotionEntryDragDrop> itemState, ItemsStateContext context)
    {
        if (context.itemsPositionsRange.IsInRange(position))
            itemState.item.Object.Position = position;
    }

    // What a hand still holds would fall behind the furniture where it was taken from.
    public void FromItem(ItemState<MotionEntryDragDrop> itemState, ItemsStateContext context) =>
        position = itemState.item is { isDrag: true, snapping: null } held && held.Object.Get<Groove>() is { } groove ? groove.FindPlace() : itemState.item.Object.Position;
}

public sealed class PointClickBoolStateModel : ItemDataModel, IModelToItem<PointClickComponentBoolState>, IModelFromItem<PointClickComponentBoolState>
{
    public bool isOpen;

    public void ToItem(ItemState<PointClickComponentBoolState> itemState, ItemsStateContext context) => itemState.item.isOpen = isOpen;

    public void FromItem(ItemState<PointClickComponentBoolState> itemState, ItemsStateContext context) => isOpen = itemState.item.isOpen;
}

public sealed class SnappingGridSlotModel
{
    public Vector2Int address;
    public string? entryId;
}

public sealed class SnappingGridModel : ItemDataModel, IModelToItem<DragSnappingGrid>, IModelFromItem<DragSnappingGrid>
{
    public SnappingGridSlotModel[] entries = [];

    public void ToItem(ItemState<DragSnappingGrid> itemState, ItemsStateContext context)
    {
        var list = itemState.item.snappingList;
        list.Clear();
        // Older versions sometimes put two things into one hand.
        foreach (var slot in entries.DistinctBy(slot => slot.address))
            if (context.GetItem<MotionEntryDragDrop>(slot.entryId) is { } entry)
                list.Add(new DragSnappingGridBinding { address = slot.address, entry = entry });
        if (itemState.item.isInitialized)
            itemState.item.ReInitGrid();
    }

    public void FromItem(ItemState<DragSnappingGrid> itemState, ItemsStateContext context) => entries =
    [
        .. itemState.item.snappingList.Select(binding => new SnappingGridSlotModel { address = binding.address, entryId = context.GetItemId(binding.entry as MotionEntryDragDrop) }),
    ];
}

public sealed class SnappingPointModel : ItemDataModel, IModelToItem<DragSnappingPoint>, IModelFromItem<DragSnappingPoint>
{
    public string? entryId;

    public void ToItem(ItemState<DragSnappingPoint> itemState, ItemsStateContext context)
    {
        var entry = context.GetItem<MotionEntryDragDrop>(entryId);
        if (entry == null || itemState.item.Filter(entry))
            itemState.item.snapEntry = entry;
    }

    public void FromItem(ItemState<DragSnappingPoint> itemState, ItemsStateContext context) =>
        entryId = context.GetItemId(itemState.item.snapEntry as MotionEntryDragDrop);
}

public sealed class SnappingStackModel : ItemDataModel, IModelToItem<DragSnappingStack>, IModelFromItem<DragSnappingStack>
{
    /// <summary>"" where there is none, so that the others keep their places.</summary>
    public string[] entriesIds = [];

    public void ToItem(ItemState<DragSnappingStack> itemState, ItemsStateContext context)
    {
        // The scene names only what lies there at first, and the child may have put more there.
        Array.Resize(ref itemState.item.stackEntries, itemState.item.stackPoints.Length);
        var entries = itemState.item.stackEntries;
        for (int i = 0; i < Math.Min(entries.Length, entriesIds.Length); i++)
            entries[i] = context.GetItem<MotionEntryDragDrop>(entriesIds[i]);
    }

    public void FromItem(ItemState<DragSnappingStack> itemState, ItemsStateContext context) =>
        entriesIds = [.. itemState.item.stackEntries.Select(entry => context.GetItemId(entry as MotionEntryDragDrop) ?? "")];
}

public sealed class WindowsRouterModel : ItemDataModel, IModelToItem<WindowsRouter>, IModelFromItem<WindowsRouter>
{
    public bool isOpen;

    public void ToItem(ItemState<WindowsRouter> itemState, ItemsStateContext context) => itemState.item.isWindowOpen = isOpen;

    public void FromItem(ItemState<WindowsRouter> itemState, ItemsStateContext context) => isOpen = itemState.item.isWindowOpen;
}

public sealed class FlowerModel : ItemDataModel, IModelToItem<Flower>, IModelFromItem<Flower>
{
    /// <summary>Seconds since it was watered.</summary>
    public float time;

    public void ToItem(ItemState<Flower> itemState, ItemsStateContext context) => itemState.item.time = time;

    public void FromItem(ItemState<Flower> itemState, ItemsStateContext context) => time = itemState.item.time;
}

public sealed class CupModel : ItemDataModel, IModelToItem<Cup>, IModelFromItem<Cup>
{
    public bool isFull;

    public void ToItem(ItemState<Cup> itemState, ItemsStateContext context) => itemState.item.isFull = isFull;

    public void FromItem(ItemState<Cup> itemState, ItemsStateContext context) => isFull = itemState.item.isFull;
}

public sealed class RailwayModel : ItemDataModel, IModelToItem<Railway>, IModelFromItem<Railway>
{
    public int colors;

    public void ToItem(ItemState<Railway> itemState, ItemsStateContext context) => itemState.item.colors = colors;

    public void FromItem(ItemState<Railway> itemState, ItemsStateContext context) => colors = itemState.item.colors;
}
