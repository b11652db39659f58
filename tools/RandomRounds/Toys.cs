using Utils.Motions.Core;
using Utils.Motions.Core.PointClick;

namespace RandomRounds;

/// <summary>What a child finds to touch in the scene that is played, menus left out.</summary>
/// <param name="places">Names of places to drag things to, where the scene's drop targets don't tell.</param>
internal sealed class Toys(string[] places)
{
    private const int AimedOfTen = 8;

    public (Vector2 From, Vector2 To)? Choose()
    {
        // What still flies in from outside can't be touched, but the menu in the corner could.
        if (Any(Touchable()) is not { } toy || Sight.Center(toy) is not { } from || from != Vector2.Clamp(from, Vector2.Zero, new Vector2(Screen.Width, Screen.Height)))
            return null;
        // Many a finger drags what is only to be tapped.
        if (!IsLoose(toy) && IsAimed())
            return (from, from);
        return (from, (IsAimed() ? Any(Places()) is { } place ? Sight.Center(place) : null : null) ?? Anywhere());
    }

    private static bool IsLoose(SceneObject toy) => toy.Get<IDraggable>() != null || toy.Get<MotionEntry>() is not (null or MotionEntryPointClick);

    private static bool IsAimed() => Random.Shared.Next(10) < AimedOfTen;

    private static Vector2 Anywhere() => new(Random.Shared.Next(Screen.Width), Random.Shared.Next(Screen.Height));

    private static SceneObject? Any(List<SceneObject> them) => them.Count == 0 ? null : them[Random.Shared.Next(them.Count)];

    private static List<SceneObject> Touchable() => [.. All<IPressable>().Concat(All<IClickable>()).Concat(All<IDraggable>()).Concat(All<MotionEntry>()).Distinct()];

    private static IEnumerable<SceneObject> All<T>() where T : class =>
        Scenes.FindAll<T>().OfType<Component>().Where(it => it.IsLive && it.Object.Scene == Scenes.Active).Select(it => it.Object);

    private List<SceneObject> Places() => [.. All<IDropTarget>(), .. places.Select(Sight.Find).OfType<SceneObject>()];
}
