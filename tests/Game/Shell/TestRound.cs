using MetaGame.MiniGames;
using Quarn.Controls.Layout;
using Quarn.Core.Asyncs;

namespace Tests.Shell;

/// <summary>The smallest round: a button ends it.</summary>
public sealed class TestRound : RodIrozEcenario
{
    public const string Scene = """
        objects:
          Camera: { at: [0, 0, -10], tag: MainCamera, Camera: { background: blue } }
          Menu: { use: Menu, TestRound: , objects: { Finish: { use: RoundButton } } }
        """;

    private readonly PromiseCompletionSource<RodIrozEceneResult> _completion = new();

    [FromScene] private LayoutRectPointerEvents _finish;

    public static List<string> Tasks { get; } = [];

    /// <summary>Where the round fails: "init", "run" or nowhere.</summary>
    public static string Fault { get; set; } = "";

    public override void OnInit()
    {
        Tasks.Add(Args.Task);
        Fail("init");
        _finish.Click += _ => _completion.SetResult(RodIrozEceneResult.Complete);
    }

    public override async Promise<RodIrozEceneResult> RunScenario()
    {
        Fail("run");
        return await _completion.promise;
    }

    private static void Fail(string place)
    {
        if (Fault == place)
            throw new InvalidOperationException("broken");
    }
}
