using Quarn.Core.Asyncs;
using Velko.Asyncs;
using Velko.SoundSystem;
using Zuraverov.Common.SubGames;
using Zuraverov.Tutorials.Finger;
using Zuraverov.Tutorials.Finger.States;

namespace Zuraverov.Subgames.Sorting;

/// <summary>Toys come out of the shelf, and the child puts each back to its kind. When all are in, some come out again.</summary>
public sealed class SortingScenario : SubGameScenarioBase
{
    [FromScene] public SortingController sortingController;
    [FromScene] private Particles _winEfx;
    [FromScene] private AudioModel? _winSound, _winSoundStars;
    [FromScene] private float _showSeconds = 1, _winSeconds = 2.2f, _starSeconds = 0.1f, _lastStarSeconds = 0.8f;
    [FromScene] private Onlookers _onlookers;
    [Inject] private ISoundController _soundController;

    public override void Terminate()
    {
        base.Terminate();
        // Also what another finger still holds.
        motionListenerInteractions.SetEnabled(false);
        sortingController.Hide();
    }

    protected override AsyncChain OnExecute() => Planner.Chain(Object).AddPromise(PlayAsync);

    protected override AsyncState? ShowHand(VirtualFinger finger)
    {
        if (sortingController.GetFirstUnsnapped() is not { } item || sortingController.FindRow(item) is not { } row)
            return null;
        return finger.WaitDrag(new WaitDragArgs(item.Object, row.Object, item, WaitDragMode.DragStart));
    }

    protected override void OnStarted()
    {
        sortingController.onSorted += () => Help.Answer(isRight: true);
        sortingController.onFail += () =>
        {
            _onlookers.Refuse();
            Help.Answer(isRight: false);
            // It may help to see where that toy goes.
            AllowTutorials();
        };
    }

    private async Promise PlayAsync()
    {
        sortingController.Begin();
        while (true)
        {
            motionListenerInteractions.SetEnabled(false);
            if (sortingController.gameFinished)
                sortingController.Reinit();
            else
                sortingController.Show();
            await Timeline.Delay(_showSeconds);
            motionListenerInteractions.SetEnabled(true);
            AllowTutorials();

            var upscale = sortingController.Upscale();
            await Until(() => sortingController.gameFinished);
            upscale.Terminate();
            motionListenerInteractions.SetEnabled(false);
            await WinAsync();
        }
    }

    private async Promise WinAsync()
    {
        _winEfx.Play();
        _soundController.Play(_winSound);
        sortingController.Dance();
        _onlookers.Cheer();
        await Timeline.Delay(_winSeconds);
        foreach (float pause in new[] { _starSeconds, _starSeconds, _lastStarSeconds })
        {
            _soundController.Play(_winSoundStars);
            await Timeline.Delay(pause);
        }
    }
}
