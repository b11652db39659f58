using GamesStartScene;
using Submenus;

namespace RandomRounds;

/// <summary>What a child is after: in each menu the house that it has seen least often. There it stays a while, then it wants to go home.</summary>
internal sealed class Wishes
{
    private const string Village = "GamesStart";
    private const int LeastSeconds = 10, MostSeconds = 150;

    private readonly Dictionary<string, int> _visits = [];
    private SceneObject? _wish;
    private double _homeAt;

    /// <summary>It has had enough of where it is.</summary>
    public bool WantsHome => Scenes.Active != Village && Clock.RealNow > _homeAt;

    /// <summary>None in a game, as long as the child likes it there, and when the way is barred.</summary>
    public Touch? Choose()
    {
        if (Scenes.Active == Village)
            _homeAt = Clock.RealNow + Random.Shared.Next(LeastSeconds, MostSeconds);
        else if (WantsHome)
            return Ways.Free() is { } way ? Touch.Tap(way) : null;
        var houses = Houses();
        if (houses.Count == 0)
            return null;
        if (_wish == null || !houses.Contains(_wish))
            _wish = houses.OrderBy(house => _visits.GetValueOrDefault(NameOf(house)) / GamesIn(house)).ThenBy(_ => Random.Shared.Next()).First();
        string name = NameOf(_wish);
        if (Sight.Free(name) is { } door)
        {
            _visits[name] = _visits.GetValueOrDefault(name) + 1;
            _wish = null;
            return Touch.Tap(door);
        }
        if (houses.Exists(house => Sight.Free(NameOf(house)) != null) && Pull(_wish) is { } pull)
            return pull;
        // A window lies over them, or a gift is handed over.
        _wish = null;
        return Ways.Free() is { } on ? Touch.Tap(on) : null;
    }

    public static bool IsMenu() => Houses().Count > 0;

    private static List<SceneObject> Houses()
    {
        List<SceneObject> houses = [.. Scenes.FindAll<MenuButton>().Select(house => house.Object), .. Scenes.FindAll<LetterButton>().Select(letter => letter.Object)];
        if (Scenes.Active == Village && Sight.Find("Settings/Gear") is { } gear)
            houses.Add(gear);
        return houses;
    }

    // Behind some doors there is another menu, or the whole doll house.
    private static int GamesIn(SceneObject house) => house.Get<MenuTileSubmenu>() != null || house.Get<ZuraverovButton>() != null ? 4 : 1;

    private static string NameOf(SceneObject house) => $"{house.Parent?.Name}/{house.Name}";

    /// <summary>The land, until the house comes into view.</summary>
    private static Touch? Pull(SceneObject house)
    {
        if (Sight.Center(house) is not { } place || (place.X > 0 && place.X < Screen.Width))
            return null;
        var start = new Vector2(Random.Shared.Next(Screen.Width), Random.Shared.Next(Screen.Height));
        return Touch.Drag(start, start with { X = place.X > 0 ? 0 : Screen.Width });
    }
}
