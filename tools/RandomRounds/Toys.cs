using CreativeGames.Games.Coloring;
using Quarn.Fx.Sprites.Coloring;
using Utils.Motions.Core;
using Utils.Motions.Core.PointClick;

namespace RandomRounds;

/// <summary>What a child finds to touch in the scene that is played, menus left out.</summary>
/// <param name="places">Names of places to drag things to, where the scene's drop targets don't tell. `Flying/*` are all things below Flying.</param>
internal sealed class Toys(string[] places)
{
    private const int AimedOfTen = 8;

    public Touch? Choose()
    {
        // "Again?": the play is lost.
        if (Sight.Find("Again/Panel/Buttons") is { } answers && Any(answers.Children) is { } answer && Sight.Center(answer) is { } button)
            return Touch.Tap(button);
        // On paper a finger begins wherever it likes.
        if ((Scenes.Find<PaintController>() ?? (Component?)Scenes.Find<QuarnColoringSprite>()) is { IsLive: true } && Random.Shared.Next(2) == 0)
            return new Touch(Anywhere(), Aim());
        if (Any(Touchable()) is not { } toy)
            return null;
        // A surface as wide as the picture: the finger goes through what can be seen there.
        if (toy.Get<Backdrop>() != null)
            return new Touch(Anywhere(), Aim());
        // What still flies in from outside can't be touched, but the menu in the corner could.
        if (Sight.Center(toy) is not { } from || !IsSeen(from))
            return null;
        // Many a finger drags what is only to be tapped.
        return !IsLoose(toy) && IsAimed() ? Touch.Tap(from) : new Touch(from, Aim());
    }

    public static bool IsSeen(SceneObject toy) => Sight.Center(toy) is { } place && IsSeen(place);

    private static bool IsLoose(SceneObject toy) => toy.Get<IDraggable>() != null || toy.Get<MotionEntry>() is not (null or MotionEntryPointClick);

    private static bool IsAimed() => Random.Shared.Next(10) < AimedOfTen;

    private static bool IsSeen(Vector2 place) => place == Vector2.Clamp(place, Vector2.Zero, new Vector2(Screen.Width, Screen.Height));

    private static Vector2 Anywhere() => new(Random.Shared.Next(Screen.Width), Random.Shared.Next(Screen.Height));

    private static SceneObject? Any(IReadOnlyList<SceneObject> them) => them.Count == 0 ? null : them[Random.Shared.Next(them.Count)];

    private static List<SceneObject> Touchable() => [.. All<IPressable>().Concat(All<IClickable>()).Concat(All<IDraggable>()).Concat(All<MotionEntry>()).Distinct()];

    private static IEnumerable<SceneObject> All<T>() where T : class =>
        Scenes.FindAll<T>().OfType<Component>().Where(it => it.IsLive && it.Object.Scene == Scenes.Active).Select(it => it.Object);

    /// <summary>Follows a place as long as it can be seen.</summary>
    private Func<Vector2> Aim()
    {
        var (last, place) = (Anywhere(), IsAimed() ? Any(Places()) : null);
        return () => last = place != null && place.IsActive && Sight.Center(place) is { } now && IsSeen(now) ? now : last;
    }

    private List<SceneObject> Places() => [.. All<IDropTarget>(), .. places.SelectMany(Named)];

    private static IEnumerable<SceneObject> Named(string name)
    {
        if (Sight.Find(name.Replace("/*", "")) is not { } it)
            return [];
        return name.EndsWith("/*", StringComparison.Ordinal) ? it.Children.Where(child => child.IsActive) : [it];
    }
}
