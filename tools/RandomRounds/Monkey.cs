using System.Diagnostics;
using System.Globalization;
using MetaGame;

namespace RandomRounds;

/// <summary>Plays the whole program with two hands, from the logo on: houses, games, covers, dialogs, while the window changes its size.</summary>
/// <param name="isKilled">It ends like a program that is killed, at any frame. The next one looks what has been lost.</param>
internal sealed class Monkey(string saves, string language, float minutes, bool isKilled)
{
    private const float SecondsPerMinute = 60, MemorySeconds = 20 * SecondsPerMinute, FirmSeconds = 3;

    private static readonly (int Width, int Height)[] s_sizes = [(640, 360), (480, 360), (840, 360), (360, 640), (320, 180)];

    // Gifts, pasted stickers and paintings, which nothing takes away again.
    private static readonly string[] s_forGood = ["/_values: ", "/owned: ", "/rewarded: ", "Painting: "];

    // Where nothing else tells what things are dragged to.
    private readonly Toys _toys = new(["Thrown/*", "Flying/*", "HelmLeft", "HelmRight", "Slot1", "Slot2", "Slot3"]);
    private readonly Wishes _wishes = new();
    private readonly Hints _hints = new();

    private string Diary => saves + ".diary";

    public void Play()
    {
        Device.Opener = _ => true;
        using var host = Host.Start("SplashSound", window: false, saves, language, width: 840, height: 640);
        Scenes.Loaded += scene =>
        {
            Console.WriteLine($"{Village.Visit}{scene}");
            _hints.Listen();
        };
        Log.Failed += error => Report($"error: {error}");
        var saved = Keepsakes.Saved();
        if (File.Exists(Diary))
            ReportLost(File.ReadLines(Diary), saved);
        Watch[] watches =
        [
            new("the screen stays covered", 15, () => Scenes.FindAll<Transition>().Exists(cover => cover.IsVisible)),
            new("touch stays off", 20, () => !Pointers.Enabled || Scenes.FindAll<Raycaster>().Exists(raycaster => !raycaster.Enabled)),
            new("time stands still", 60, () => Clock.Scale < 0.01f),
            new("nobody finds home", 90, () => _wishes.WantsHome),
            new("no door opens", 120, () => Scenes.Active == "GamesStart"),
        ];
        Hand[] hands = [new(Hand.FingerOrMouse(), Choose), new(1, () => Wishes.IsMenu() ? null : PlayOn())];
        double end = minutes * SecondsPerMinute, memoryAt = MemorySeconds;
        HashSet<string>? firm = null;
        while (Clock.RealNow < end)
        {
            foreach (var hand in hands)
                hand.Move();
            if (Random.Shared.Next(600) == 0)
                Resize();
            if (Random.Shared.Next(3600) == 0)
                Minimise(host);
            host.Frame();
            foreach (var watch in watches)
                watch.Look();
            if (isKilled && firm == null && Clock.RealNow > end - FirmSeconds)
                firm = Keepsakes.Remembered();
            if (Clock.RealNow < memoryAt)
                continue;
            TellMemory();
            memoryAt += MemorySeconds;
        }

        Console.WriteLine($"{Assets.Get<RewardUserSave>("RewardUserSave")!.RewardIndex} gifts are won");
        if (!isKilled)
            return;
        var kept = Keepsakes.Remembered();
        ReportLost(saved.Where(line => s_forGood.Any(line.Contains)), kept);
        // What was in a hand a moment ago may be anywhere.
        File.WriteAllLines(Diary, firm!.Intersect(kept).Where(line => !line.Contains("\"_runIndex\":0")));
        Process.GetCurrentProcess().Kill();
    }

    private static void Report(string fault) => Console.WriteLine($"{Village.Fault}{Scenes.Active}: {fault}");

    private static void ReportLost(IEnumerable<string> before, HashSet<string> now)
    {
        foreach (string lost in Keepsakes.Lost(before, now))
            Report($"lost: {lost}");
    }

    private Touch? Choose() => Random.Shared.Next(6) == 0 ? Touch.Drag(Anywhere(), Anywhere()) : _wishes.Choose() ?? PlayOn();

    /// <summary>With whatever is there. Many a touch meets nothing, many a drag ends nowhere.</summary>
    private Touch? PlayOn() => Random.Shared.Next(10) switch
    {
        0 => Touch.Tap(Anywhere()),
        1 when Scenes.FindAll<IPressable>().OfType<Component>().Where(button => button.IsLive).ToArray() is { Length: > 0 } buttons
            && Sight.Center(buttons[Random.Shared.Next(buttons.Length)].Object) is { } place => Touch.Tap(place),
        // A window has stopped the game.
        < 4 when Clock.Scale < 0.01f && Ways.Free() is { } way => Touch.Tap(way),
        _ => _hints.Choose() ?? _toys.Choose(),
    };

    private static Vector2 Anywhere() => new(Random.Shared.Next(Screen.Width), Random.Shared.Next(Screen.Height));

    // Only the managed part: a driver that draws nothing never frees the textures it was given. The tour tells of all memory.
    private static void TellMemory() =>
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"After {Clock.RealNow / SecondsPerMinute:0} minutes {GC.GetTotalMemory(forceFullCollection: true) >> 20} MB managed"));

    private static void Minimise(Host host)
    {
        host.Pause(true);
        host.Pause(false);
    }

    private static void Resize()
    {
        var (width, height) = s_sizes[Random.Shared.Next(s_sizes.Length)];
        Window.Resize(width, height);
    }
}
