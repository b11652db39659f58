using MetaGame;
using Quarn.Core;
using Quarn.Core.Asyncs;
using Utils.Motions.Core;
using Utils.Motions.Core.DragDrop;
using Utils.Motions.Core.DragDrop.Components;
using Zuraverov.Common.Bindings;
using Zuraverov.Common.Characters;
using Zuraverov.Items;
using Zuraverov.Rooms;

namespace Zuraverov.Common.SubGames;

/// <summary>Friends who stand near a small game: they let the child see it, and take part in it. Toys that lie before it are out of sight meanwhile.</summary>
public sealed class Onlookers : Component
{
    private readonly List<(MotionEntryDragDrop Friend, Vector3 Place)> _aside = [];
    private readonly List<SceneObject> _hidden = [];
    private readonly ItemsStateModel _before = new();

    [FromScene] private CharacterManager _friends;
    [FromScene] private HouseRooms _rooms;
    [FromScene] private ItemsStateUserObject _houseItems;

    /// <summary>How wide a friend is.</summary>
    [FromScene] private float _width = 1.4f;

    /// <summary>Aside they stand so far behind what else is there.</summary>
    [FromScene] private float _back = 0.2f;

    /// <summary>Before the large furniture.</summary>
    [FromScene] private float _farthest = 1.5f;

    /// <summary>Nearer to the viewer, things stand before the game.</summary>
    [FromScene] private float _front = 1;
    [FromScene] private float _fadeSeconds = 0.4f;
    [Inject] private GameEnding _ending;

    /// <summary>All is right, and the game has come to an end.</summary>
    public void Cheer()
    {
        _ending.Celebrate();
        ForAll(friend => friend.CheerAsync().Forget());
    }

    /// <summary>"Not that one."</summary>
    public void Refuse() => ForAll(friend => friend.RefuseAsync().Forget());

    /// <summary>Whoever stands in the way of this room hops to its nearer side.</summary>
    public void StepAside(Room room, RangeFloat free, float? asideDepth)
    {
        var inTheWay = _friends.characters.Select(it => it.heroPanelState.heroEntry).Where(friend => friend.snapping == null
            && _rooms.Find(friend.Object.Position) == room
            && friend.Object.Position.X >= free.min - _width / 2 && friend.Object.Position.X <= free.max + _width / 2).ToArray();
        var state = new ItemsStateHelper(_before, new ItemsPositionsRange());
        state.Init(inTheWay);
        state.FromScene();
        int left = 0, right = 0;
        foreach (var friend in inTheWay)
        {
            var place = friend.Object.Position;
            bool isLeft = place.X < (free.min + free.max) / 2 && free.min - (left + 1) * _width > room.left || free.max + (right + 1) * _width > room.right;
            float x = isLeft ? free.min - (left++ + 0.5f) * _width : free.max + (right++ + 0.5f) * _width;
            _aside.Add((friend, place));
            // Held as by a place: there may be a laid table, and nothing is pushed off it.
            friend.locks.Add(DragEntryLocks.SnappingMove);
            // Also who stood on a table or a shelf comes down to the floor.
            float depth = asideDepth ?? MathF.Min(place.Z, _farthest) + _back;
            Move(friend, new Vector3(x, Groove.FloorAt(room, depth), depth));
        }
    }

    /// <summary>Whatever stands before the game and doesn't belong to it fades.</summary>
    public void ClearView(Room room, RangeFloat free, MotionEntriesFilterBase? played)
    {
        _hidden.AddRange(room.things.FindAll<MotionEntry>().Where(entry => entry.Object.Parent == room.things && entry.Object.Position.Z < _front
            && entry is not MotionEntryDragDropBase { snapping: not null } && played?.AllowMotion(entry) != true
            && entry.Object.Get<Collider>() is { Bounds: var box } && box.Center.X + box.Size.X / 2 > free.min && box.Center.X - box.Size.X / 2 < free.max)
            .Select(entry => entry.Object));
        _hidden.ForEach(it => Fade(it, 0));
    }

    public void StepBack()
    {
        _hidden.ForEach(it => Fade(it, 1));
        _hidden.Clear();
        foreach (var (friend, place) in _aside)
        {
            Move(friend, place);
            friend.locks.Remove(DragEntryLocks.SnappingMove);
        }
        _aside.Clear();
    }

    // The program may end during the game: saves know them where they stood.
    protected override void OnCreated() => _houseItems.onCaptured += model =>
    {
        if (_aside.Count > 0)
            model.TakeAll(_before);
    };

    private void Fade(SceneObject it, float opacity) => Tween.Float(() => it.Opacity, value => it.Opacity = value, opacity, _fadeSeconds);

    private static void Move(MotionEntryDragDrop friend, Vector3 place) => friend.FindDragDropComponent<DragDropComponentMoveToPosition>()!.Move(place);

    private void ForAll(Action<Character> act)
    {
        foreach (var friend in _friends.characters)
            if (friend.heroPanelState.Object.Find<Character>() is { } character && Camera.Main!.ToView(character.Object.Position) is { X: > 0 and < 1, Y: > -0.1f and < 1 })
                act(character);
    }
}
