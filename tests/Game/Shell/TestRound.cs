using MetaGame.MiniGames;
using Quarn.Controls.Layout;
using Quarn.Core.Asyncs;

namespace Tests.Shell;

/// <summary>The smallest round: a button ends it, another one breaks it.</summary>
public sealed class TestRound : RodIrozEcenario
{
    private readonly PromiseCompletionSource<RodIrozEceneResult> _completion = new();

    [FromScene] private LayoutRectPointerEvents _finish;
    [FromScene] private LayoutRectPointerEvents _break;

    public static List<string> Tasks { get; } = [];

    public override void OnInit()
    {
        Tasks.Add(Args.Task);
        _finish.Click += _ => _completion.SetResult(RodIrozEceneResult.Complete);
        _break.Click += _ => throw new InvalidOperationException("broken");
    }

    public override async Promise<RodIrozEceneResult> RunScenario() => await _completion.promise;
}
