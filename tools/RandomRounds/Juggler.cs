using System.Globalization;
using Utils.Motions.Core;
using Utils.Motions.Core.DragDrop.Snapping;
using Zuraverov.Common;

namespace RandomRounds;

/// <summary>Throws the things of a room at each other and into their places, with several fingers and without a pause. Nothing shakes its physics more.</summary>
internal sealed class Juggler(string scene, int fingers)
{
    private const float RoundSeconds = 300;
    private const int LongestPause = 16, FramesPerLook = 120, Miss = 15;

    private readonly string _saves = Directory.CreateTempSubdirectory("random-rounds").FullName;
    private readonly List<SceneObject> _things = [], _goals = [];
    private int _faults;

    public bool Play(int minutes)
    {
        if (scene == Visitor.House)
            Visitor.Furnish(_saves, "en");
        int throws = 0;
        for (float left = minutes * 60; left > 0; left -= RoundSeconds)
            throws += PlayRound(MathF.Min(left, RoundSeconds));
        Console.WriteLine($"{scene}, {fingers} fingers, {minutes} minutes: {throws} throws, {_faults} faults");
        return _faults == 0 && throws > 0;
    }

    private int PlayRound(float seconds)
    {
        using var host = Host.Start(scene, window: false, _saves, "en", width: 640, height: 360, draws: false);
        Log.Failed += Report;
        int throws = 0;
        Hand[] hands = [.. Enumerable.Range(0, fingers).Select(finger => new Hand(finger, Choose, LongestPause))];
        try
        {
            host.Frame();
            while (Clock.RealNow < seconds && Scenes.Active == scene)
            {
                if (Clock.Frame % FramesPerLook == 0)
                    Look();
                foreach (var hand in hands)
                    hand.Move();
                host.Frame();
                if (_things.Find(it => it != null && !float.IsFinite(it.Position.LengthSquared())) is { } lost)
                    throw new InvalidOperationException($"{lost.Path} is nowhere");
            }
        }
        // It would have ended the program.
        catch (Exception error)
        {
            Report(error.ToString());
        }
        return throws;

        Touch? Choose()
        {
            if (Random.Shared.Next(50) == 0 && Ways.Free(Ways.InHouse) is { } way)
                return Touch.Tap(way);
            if (_things.Count == 0 || Center(_things) is not { } from || Center(_goals) is not { } to)
                return null;
            throws++;
            return Touch.Drag(from, to + new Vector2(Random.Shared.Next(-Miss, Miss), Random.Shared.Next(-Miss, Miss)));
        }
    }

    private void Report(string error)
    {
        _faults++;
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"After {Clock.RealNow:0.0} s: {error}"));
    }

    private static Vector2? Center(List<SceneObject> them) => them[Random.Shared.Next(them.Count)] is { } it && it != null ? Sight.Center(it) : null;

    /// <summary>What is in sight now.</summary>
    private void Look()
    {
        _things.Clear();
        // Behind some toys there are other games.
        _things.AddRange(Scenes.FindAll<MotionEntry>().Where(it => it.IsLive).Select(it => it.Object).Where(it => it.Find<RunGameAction>() == null && Toys.IsSeen(it)));
        _goals.Clear();
        _goals.AddRange([.. _things, .. Scenes.FindAll<DragSnappingBase>().Select(it => it.Object).Where(Toys.IsSeen)]);
    }
}
