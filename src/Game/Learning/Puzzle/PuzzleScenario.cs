using MetaGame.MiniGames;
using Metagame.Tutorials.Events;
using Quarn.Core.Asyncs;
using Quarn.Patterns.EventBus;

namespace RodIroze.Games.Puzzle;

/// <summary>A picture is cut into pieces. The child drags them from the tray to their places, until it is whole.</summary>
public sealed class PuzzleScenario : RodIrozEcenario
{
    // The hand shows the piece in the middle first.
    private static readonly int[] s_tutorialOrder = [1, 0, 2];

    [FromScene] private PuzzleFrameConfig _frameConfig;
    [FromScene] private Character _painter;
    [FromScene] private float _showPause = 0.1f;
    [FromScene] private float _finishSeconds = 2;
    [Inject] private PuzzleLayoutController _layoutController;
    [Inject] private IEventBus _eventBus;
    [Inject] private AreaRaycaster _raycaster;
    [Inject] private PuzzleAudioFxService _audioService;
    private List<DragDropPair> _pairList;
    private int _progress, _hands;

    public override bool IsForTaps => false;

    public override void OnInit()
    {
        var picture = Assets.Get<PuzzlePicture>(Args.Task) ?? throw new InvalidOperationException($"There is no picture '{Args.Task}'");
        var settings = PuzzleSettings.Of(Args.MenuResult);
        _progress = settings.Count;
        _layoutController.SetFrame(_frameConfig.NextFrame());
        _layoutController.Initialize(settings, picture);
        _pairList = _layoutController.GetPairsShuffled();
    }

    public override async Promise<RodIrozEceneResult> RunScenario()
    {
        _audioService.PlayPopupSound();
        _painter.WaveAsync().Forget();
        await ShowDrags();
        return await Completion;
    }

    public override void ShowHand()
    {
        var pairs = _layoutController.PartsContainer.Select(slot => _pairList.Find(pair => pair.Drag.Object.Parent == slot.Object)).OfType<DragDropPair>().ToList();
        if (pairs.Count == 0)
            return;
        var (drag, drop) = pairs[Math.Min(s_tutorialOrder[_hands++ % s_tutorialOrder.Length], pairs.Count - 1)];
        _eventBus.Send(new DragDropTutorialEvent(drag.Object, drop.Object));
    }

    protected override void OnCreated()
    {
        _eventBus.Subscribe<PuzzleDragBusEvent>(DragEvent);
        _eventBus.Subscribe<PuzzleDropBusEvent>(DropEvent);
    }

    protected override void OnDestroyed()
    {
        _eventBus.UnSubscribe<PuzzleDragBusEvent>(DragEvent);
        _eventBus.UnSubscribe<PuzzleDropBusEvent>(DropEvent);
    }

    /// <summary>Fills the empty slots of the tray.</summary>
    private async Promise ShowDrags()
    {
        var shown = new List<Promise>();
        foreach (var slot in _layoutController.PartsContainer.Where(slot => slot.IsEmpty))
        {
            if (_pairList.Find(pair => !pair.Drag.Object.Active) is not { } next)
                break;
            next.Drag.PutInto(slot);
            shown.Add(next.Drag.Show());
            await Timeline.Delay(_showPause);
        }
        foreach (var piece in shown)
            await piece;
        ShowHand();
    }

    private void DragEvent(PuzzleDragBusEvent e) => PairOf(e.Part).Drop.PlayHint(true);

    private void DropEvent(PuzzleDropBusEvent e)
    {
        var pair = PairOf(e.Part);
        pair.Drop.PlayHint(false);
        if (e.Place == pair.Drop)
            Accept(pair);
        else
            Refuse(pair.Drag, isOverPlace: e.Place != null);
    }

    private DragDropPair PairOf(DragPart part) => _pairList.First(pair => pair.Drag == part);

    private void Refuse(DragPart part, bool isOverPlace)
    {
        part.BackToPlace();
        if (!isOverPlace)
            return;
        _audioService.PlayWrongSound();
        _painter.RefuseAsync().Forget();
        _eventBus.Send(new AnswerBusEvent(IsRight: false));
    }

    private void Accept(DragDropPair pair)
    {
        _eventBus.Send(new StopTutorialEvent());
        _eventBus.Send(new AnswerBusEvent(IsRight: true));
        _audioService.PlayCorrectSound();
        pair.Drag.Snap(pair.Drop);
        pair.Drop.Close();
        _progress--;
        if (_progress > 0)
        {
            _painter.HopAsync().Forget();
            Object.Promise(ShowDrags);
            return;
        }
        _eventBus.Send(new DisableTutorialEvent());
        Object.Promise(FinishGame);
    }

    private async Promise FinishGame()
    {
        Solve();
        _raycaster.Enabled = false;
        _audioService.PlayFinishSound();
        _painter.CheerAsync().Forget();
        _layoutController.FinishAnimation();
        await Timeline.Delay(_finishSeconds);
        Complete();
    }
}
