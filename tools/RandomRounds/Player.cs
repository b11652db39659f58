using System.Globalization;
using MetaGame;
using MetaGame.MiniGames;
using MiniGames.UI;

namespace RandomRounds;

/// <summary>Opens one round after the other and keeps count.</summary>
internal sealed class Player(string scene, string sheet, string language, Toys toys)
{
    private const float MostSeconds = 1800;

    private readonly string _saves = Directory.CreateTempSubdirectory("random-rounds").FullName;
    private readonly List<float> _seconds = [];
    private readonly Hints _hints = new();
    private int _errors, _endless, _lost;

    public bool IsContent => _errors == 0 && _endless == 0;

    public string Summary => string.Create(CultureInfo.InvariantCulture,
        $"{scene}, {sheet}, {language}: {_seconds.Count} rounds, {_errors} errors, {_endless} without an end, {_lost} lost on the way; {_seconds.Average():0} s a round, the longest {_seconds.Max():0} s");

    public void PlayRound(int number)
    {
        string task = "";
        using var host = Host.Start(scene, window: false, _saves, language, width: 640, height: 360, draws: false);
        Log.Failed += _ =>
        {
            _errors++;
            Console.WriteLine($"Error in round {number}, task '{task}'");
        };
        Scenes.Loaded += _ => task = Deal(number);
        // Of three children one has both hands on the screen, one a finger, one the mouse.
        int[] fingers = (number % 3) switch { 0 => [0, 1], 1 => [0], _ => [Fingers.Mouse] };
        Hand[] hands = Array.ConvertAll(fingers, finger => new Hand(finger, Choose));
        bool isOpen = false, isLost = false;
        while (!IsOver() && Clock.RealNow < MostSeconds)
        {
            foreach (var hand in hands)
                hand.Move();
            host.Frame();
            bool wasLost = isLost;
            isLost = Scenes.Find<MiniGameHealthPanel>() is { } hearts && !hearts.IsAlive();
            if (isLost && !wasLost)
                _lost++;
        }

        // A mini game has no result: it leads home.
        bool IsOver()
        {
            isOpen |= Scenes.Active == scene;
            return Scenes.Find<ScenesScenariosRunner>()?.Result != null || (isOpen && Scenes.Active != scene);
        }

        _seconds.Add((float)Clock.RealNow);
        if (Clock.RealNow < MostSeconds)
            return;
        _endless++;
        Console.WriteLine($"No end in round {number}, task '{task}'");
    }

    private Touch? Choose() => _hints.Choose() ?? toys.Choose();

    /// <summary>One of the rounds that a start of the game would have.</summary>
    private string Deal(int number)
    {
        _hints.Listen();
        if (Scenes.Find<RodIrozEcenario>() is not { } scenario)
            return "";
        var data = Scope.Of(scenario.Object).Get<MetaGameData>();
        string[] rounds = new EduGameTaskBuilder(data, sheet, "", language, number, shuffle: false).BuildTask().Split('\n');
        int round = Random.Shared.Next(rounds.Length);
        var args = new EduGameArgs("", rounds[round].Trim(), sheet, round, number, round == rounds.Length - 1);
        Members.Of(scenario.GetType())["testArgs"].Set(scenario, args);
        return args.Task;
    }
}
