using System.Globalization;
using GamesStartScene;
using MetaGame;
using Quarn.Controls.Layout;

namespace RandomRounds;

/// <summary>Plays the whole program with two hands, from the logo on: houses, games, covers, dialogs, while the window changes its size.</summary>
internal sealed class Monkey(int minutes, string language)
{
    private const float SecondsPerMinute = 60;

    private static readonly (int Width, int Height)[] s_sizes = [(640, 360), (480, 360), (840, 360), (360, 640), (320, 180)];

    private readonly string _saves = Directory.CreateTempSubdirectory("random-rounds").FullName;
    private readonly Dictionary<string, int> _visits = [];
    private int _errors, _resizes;

    public bool Play()
    {
        using var host = Host.Start("SplashSound", window: false, _saves, language, width: 840, height: 640);
        Log.Failed += _ => _errors++;
        Scenes.Loaded += scene => _visits[scene] = _visits.GetValueOrDefault(scene) + 1;
        Watch[] watches =
        [
            new("the screen stays covered", 15, () => Scenes.FindAll<Transition>().Exists(cover => cover.IsVisible)),
            new("touch stays off", 20, () => !Pointers.Enabled || Scenes.FindAll<Raycaster>().Exists(raycaster => !raycaster.Enabled)),
            new("time stands still", 60, () => Clock.Scale < 0.01f),
        ];
        Hand[] hands = [new(0, Choose), new(1, Choose)];
        while (Clock.RealNow < minutes * SecondsPerMinute)
        {
            foreach (var hand in hands)
                hand.Move();
            if (Random.Shared.Next(600) == 0)
                Resize();
            // Else the same few houses would be played for hours.
            if (Random.Shared.Next(300) == 0)
                WalkOn();
            if (Random.Shared.Next(3600) == 0)
                Minimise(host);
            host.Frame();
            foreach (var watch in watches)
                watch.Look();
        }

        int faults = _errors + watches.Sum(watch => watch.Faults);
        string visits = string.Join(", ", _visits.OrderBy(visit => visit.Key).Select(visit => $"{visit.Key} {visit.Value}"));
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{minutes} minutes, {language}: {faults} faults, {_resizes} sizes of the window; {visits}"));
        return faults == 0;
    }

    private static Touch? Choose()
    {
        var from = Touchable();
        // Many a touch meets nothing, many a drag ends nowhere. Without a push the way home would hardly ever be found.
        return Random.Shared.Next(10) switch
        {
            < 5 => Touch.Tap(from),
            < 8 => Touch.Drag(from, Touchable()),
            8 when (Sight.Find("Question/Yes") ?? Sight.Find("Home") ?? Sight.Find("Back/Button")) is { } way && Sight.Center(way) is { } place => Touch.Tap(place),
            _ => Touch.Drag(Anywhere(), Anywhere()),
        };
    }

    private static Vector2 Touchable()
    {
        List<SceneObject> things = [.. All<IPressable>(), .. All<IClickable>(), .. All<IDraggable>(), .. All<IDropTarget>()];
        for (int attempt = 0; attempt < 10 && things.Count > 0; attempt++)
            if (Sight.Center(things[Random.Shared.Next(things.Count)]) is { } place && place == Vector2.Clamp(place, Vector2.Zero, new Vector2(Screen.Width, Screen.Height)))
                return place;
        return Anywhere();
    }

    private static IEnumerable<SceneObject> All<T>() where T : class =>
        Scenes.FindAll<T>().OfType<Component>().Where(it => it.IsLive).Select(it => it.Object);

    private static Vector2 Anywhere() => new(Random.Shared.Next(Screen.Width), Random.Shared.Next(Screen.Height));

    private static void WalkOn()
    {
        if (Scenes.Active == "GamesStart" && Scenes.FindAll<MenuButton>() is { Count: > 0 } houses)
            Scenes.Find<LayoutScroll>()?.GlideTo(houses[Random.Shared.Next(houses.Count)].Object, 0.5f);
    }

    private static void Minimise(Host host)
    {
        host.Pause(true);
        host.Pause(false);
    }

    private void Resize()
    {
        var (width, height) = s_sizes[Random.Shared.Next(s_sizes.Length)];
        Window.Resize(width, height);
        _resizes++;
    }
}
