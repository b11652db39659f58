using System.Diagnostics;
using System.Globalization;
using GamesStartScene;
using MetaGame;
using Quarn.Controls.Layout;

namespace RandomRounds;

/// <summary>Visits every house of the village in turn, or only some, as often as asked, plays there a while like a small child, and writes a table of what it was like.</summary>
internal sealed class Tour(int visits, string language, string[] only)
{
    private const string Village = "GamesStart";
    private const float PlaySeconds = 30, MostSeconds = 60;

    private readonly string _saves = Directory.CreateTempSubdirectory("random-rounds").FullName;
    private readonly List<double> _frames = [];
    private int _errors;
    private bool _failed;

    public bool Play()
    {
        using var host = Host.Start("SplashSound", window: false, _saves, language);
        Log.Failed += _ => _errors++;
        // The first start ever leads into a game by itself.
        host.Frame();
        Assets.Get<AppUserSave>("AppUserSave")!.userData.IsFirstLaunch = false;
        Until(host, IsHome);
        string[] houses = [.. Scenes.FindAll<MenuButton>().Where(house => house.Object.Get<LayoutRect>() != null).Select(house => house.Object.Name).Distinct()];
        if (only.Length > 0)
            houses = only;
        Console.WriteLine($"{"house",-16}{"scene",-24}{"first touch, s",16}{"longest wait, s",17}{"frame, ms",11}{"slow frame, ms",16}{"memory, MB",12}{"managed, MB",13}{"pictures, MB",14}{"errors",8}");
        for (int visit = 0; visit < visits && !_failed; visit++)
            Visit(host, houses[visit % houses.Length]);
        return _errors == 0 && !_failed;
    }

    private void Visit(Host host, string house)
    {
        int errors = _errors;
        _frames.Clear();
        Scenes.Find<LayoutScroll>()!.GlideTo(Sight.Find(house)!, 0.3f);
        Pass(host, 1);
        // What was won is handed over first.
        GoOn(host, () => IsHome() && Sight.Free(house) != null);
        Pass(host, 1);
        if (Sight.Free(house) == null)
        {
            Console.WriteLine($"{house,-16}can't be touched: {Sight.Explain(house)}");
            return;
        }
        double tapped = 0;
        float start = Until(host, () =>
        {
            // Like a child, again when nothing happens.
            if (Scenes.Active == Village && Clock.RealNow > tapped + 3 && Sight.Free(house) is { } door)
            {
                tapped = Clock.RealNow;
                Tap(host, door);
            }
            return Scenes.Active != Village && CanPlay();
        });
        string scene = Scenes.Active;

        float waited = 0, longest = 0;
        Hand[] hands = [new(0, Choose)];
        _frames.Clear();
        for (double end = Clock.RealNow + PlaySeconds; Clock.RealNow < end && Scenes.Active != Village;)
        {
            hands[0].Move();
            Frame(host);
            waited = CanPlay() ? 0 : waited + 1 / 60f;
            longest = Math.Max(longest, waited);
        }
        Pointers.CancelAll();
        GoOn(host, () => IsHome());
        Until(host, IsHome);
        _frames.Sort();
        using var process = Process.GetCurrentProcess();
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture,
            $"{house,-16}{scene,-24}{start,16:0.0}{longest,17:0.0}{_frames[_frames.Count / 2],11:0.0}{_frames[_frames.Count * 19 / 20],16:0.0}{process.WorkingSet64 >> 20,12}{GC.GetGCMemoryInfo().TotalCommittedBytes >> 20,13}{Pictures.Bytes >> 20,14}{_errors - errors,8}"));
    }

    /// <summary>Taps whatever leads on, until it is so.</summary>
    private static void GoOn(Host host, Func<bool> isSo)
    {
        for (int attempt = 0; attempt < 90 && !isSo(); attempt++)
        {
            // Gifts ask for more than a tap on the way home.
            if ((attempt % 7 == 6 ? Choose()?.From : Ways.Free()) is { } place)
                Tap(host, place);
            for (int frame = 0; frame < 40; frame++)
                host.Frame();
        }
    }

    private static void Tap(Host host, Vector2 place)
    {
        Fingers.Down(0, place);
        host.Frame();
        Fingers.Up(0);
    }

    private static bool IsHome() => Scenes.Active == Village && CanPlay();

    private static bool IsCovered() => Scenes.FindAll<Transition>().Exists(cover => cover.IsVisible);

    /// <summary>Something of the game itself, not its menu, takes a finger.</summary>
    private static bool CanPlay() => Pointers.Enabled && !IsCovered() && (Scenes.FindAll<Raycaster>().TrueForAll(raycaster => raycaster.Enabled)
        ? Things().Any()
        // An intro that a tap anywhere ends.
        : Things().Any(thing => thing.Get<Backdrop>() is { Enabled: true }));

    private static IEnumerable<SceneObject> Things() => Scenes.FindAll<IPressable>().OfType<Component>().Concat(Scenes.FindAll<IClickable>().OfType<Component>())
        .Where(it => it.IsLive && it.Object.Scene == Scenes.Active).Select(it => it.Object);

    private static Touch? Choose() => new Toys([]).Choose();

    private float Until(Host host, Func<bool> isSo)
    {
        double start = Clock.RealNow;
        while (!isSo())
        {
            Frame(host);
            if (Clock.RealNow - start < MostSeconds)
                continue;
            _failed = true;
            string picture = Path.Combine(_saves, "stuck.png");
            Robot.Shoot(picture);
            Console.WriteLine($"Nothing goes on in {Scenes.Active}: {picture}");
            break;
        }
        return (float)(Clock.RealNow - start);
    }

    private void Pass(Host host, float seconds)
    {
        for (double end = Clock.RealNow + seconds; Clock.RealNow < end;)
            Frame(host);
    }

    private void Frame(Host host)
    {
        long start = Stopwatch.GetTimestamp();
        host.Frame();
        _frames.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
    }
}
