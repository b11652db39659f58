using System.Collections;

namespace Engine;

/// <summary>Finds all sprites that objects will show: their own, and those in templates and configurations that their components name.</summary>
internal sealed class NamedPictures
{
    private readonly Dictionary<Sprite, float> _shown = [];
    private readonly HashSet<Sprite> _named = [], _first = [];
    private readonly HashSet<object> _seen = new(ReferenceEqualityComparer.Instance);
    private Camera? _eye;
    private bool _isLasting;

    /// <summary>With the pixels a unit that each needs: first what the scene begins with, then what may come later.</summary>
    public static (Dictionary<Sprite, float> First, Dictionary<Sprite, float> Later) Of(IReadOnlyList<SceneObject> trees)
    {
        var all = new NamedPictures { _eye = trees.SelectMany(tree => tree.FindAll<Camera>(inactive: true)).FirstOrDefault(eye => eye.Object.Tag == Camera.MainTag) };
        foreach (var tree in trees)
        {
            all._isLasting = tree.Scene == Tree.Survivors;
            all.AddTree(tree);
        }
        // Code will show them somewhere, mostly as drawn.
        foreach (var sprite in all._named)
            all._shown.TryAdd(sprite, Camera.UsualScale);
        return all._eye is not { Flat: false }
            ? (all._shown, [])
            : (all._shown.Where(shown => all._first.Contains(shown.Key)).ToDictionary(), all._shown.Where(shown => !all._first.Contains(shown.Key)).ToDictionary());
    }

    private void AddTree(SceneObject it)
    {
        if (!_seen.Add(it))
            return;
        foreach (var part in it.Components)
        {
            if (part is IShowsSprite { Sprite: { IsGone: false } sprite } shows)
            {
                _shown[sprite] = MathF.Max(_shown.GetValueOrDefault(sprite), shows.ShownScale * Nearness(it));
                if (IsSeenFirst(it, sprite))
                    _first.Add(sprite);
            }
            AddMembers(part);
        }
        foreach (var child in it.Children)
            AddTree(child);
    }

    // What the scene's camera enlarges because it stands close. Canvases and copies of templates come to their place later, and what outlives scenes has cameras of its own.
    private float Nearness(SceneObject it) => _eye is { Flat: false } eye && !it.IsTemplate && it.Scene != Tree.Survivors && it.FindUp<Canvas>() == null
        ? eye.PixelsPerUnitAt(it.Position) / Camera.UsualScale
        : 1;

    // A camera that stands close looks into a part of a large scene, and windows are closed at first.
    private bool IsSeenFirst(SceneObject it, Sprite sprite)
    {
        if (it.Scene == Tree.Survivors)
            return true;
        for (var above = it; above is not null; above = above.Parent)
            if (!above.Active)
                return false;
        if (it.IsTemplate || _eye is null || it.FindUp<Canvas>() != null)
            return !it.IsTemplate;
        var away = Vector3.Abs(it.Position - _eye.Object.Position);
        var half = new Vector2(Screen.Width, Screen.Height) / 2 / _eye.PixelsPerUnitAt(it.Position) + sprite.Size;
        return away.X < half.X && away.Y < half.Y;
    }

    private void AddMembers(object owner)
    {
        foreach (var member in Members.Of(owner.GetType()).Values)
            if (member.MayHoldObjects && !(owner is IShowsSprite && member.Type == typeof(Sprite)))
                Add(member.Get(owner));
    }

    private void Add(object? value)
    {
        switch (value)
        {
            case null or string or Delegate:
                break;
            case Sprite sprite:
                _named.Add(sprite);
                break;
            case SceneObject { IsTemplate: true } template:
                AddTree(template);
                break;
            case Component { OwnerUnchecked.IsTemplate: true } part:
                AddTree(part.OwnerUnchecked);
                break;
            // The scene's own objects are looked at anyway.
            case SceneObject or Component:
            // Lists of the whole program, like that of all gifts, would keep hundreds of pictures for good. One is painted when it is shown.
            case Asset when _isLasting:
                break;
            case IEnumerable list:
                foreach (object? item in list)
                    Add(item);
                break;
            default:
                if (value.GetType().IsValueType || _seen.Add(value))
                    AddMembers(value);
                break;
        }
    }
}
