using Metagame.Audio;
using MetaGame.MiniGames;
using MetaGame.Tutorials;
using Quarn.Core.Asyncs;
using Quarn.Patterns.EventBus;

namespace RodIroze.Games.PhotoPuzzle;

/// <summary>A picture is cut into four strips. The child swipes each until the animal in the cloud is whole again.</summary>
public sealed class PhotoPuzzleScenario : RodIrozEcenario
{
    [FromScene] private float _startDelay = 1;
    [FromScene] private float _finishSeconds = 0.9f;
    /// <summary>So many pictures the strips go through in the first game; each later one has one more.</summary>
    [FromScene] private int _fewestPhotos = 3;
    /// <summary>Then three swipes always do, for each strip.</summary>
    [FromScene] private int _mostPhotos = 7;
    [FromScene] private TutorialController _hands;
    [Inject] private IEventBus _eventBus;
    [Inject] private SlotsController _slotsController;
    [Inject] private PhotoCloud _photoCloud;
    [Inject] private AudioFxService _audioFxService;
    [Inject] private PuzzleBug _bug;
    private PhotoType _correct;

    public override bool IsForTaps => false;

    public override void OnInit()
    {
        if (!Enum.TryParse(Args.Task, out _correct) || _correct == PhotoType.None)
            throw new InvalidOperationException($"There is no photo '{Args.Task}'");
        _photoCloud.SetPhotoCloud(_correct);
        _slotsController.Deal(_correct, Math.Min(_mostPhotos, _fewestPhotos + Args.GameRunIndex));
    }

    public override async Promise<RodIrozEceneResult> RunScenario()
    {
        _photoCloud.Show(true);
        await _slotsController.Shuffle();
        Object.Promise(StartTutorialDelayed);
        return await Completion;
    }

    public override void ShowHand()
    {
        if (_slotsController.Hint() is { } hint)
            _eventBus.Send(hint);
    }

    protected override void OnCreated()
    {
        _eventBus.Subscribe<PhotoPuzzleBusEvent>(OnSwiped);
        _eventBus.Subscribe<PhotoTapBusEvent>(OnTapped);
    }

    protected override void OnDestroyed()
    {
        _eventBus.UnSubscribe<PhotoPuzzleBusEvent>(OnSwiped);
        _eventBus.UnSubscribe<PhotoTapBusEvent>(OnTapped);
    }

    private async Promise StartTutorialDelayed()
    {
        await Timeline.Delay(_startDelay);
        ShowHand();
    }

    // A tap alone moves nothing: the hand shows what does, also to a child who has seen it before.
    private void OnTapped(PhotoTapBusEvent e)
    {
        // Called anew with each tap, it would never come to a quick child.
        if (_hands.IsShowing)
            return;
        Object.CancelPromise(StartTutorialDelayed);
        _hands.AllowOneMore();
        ShowHand();
    }

    private void OnSwiped(PhotoPuzzleBusEvent e)
    {
        Object.CancelPromise(StartTutorialDelayed);
        if (e.Correct)
            Object.Promise(Finish);
    }

    private async Promise Finish()
    {
        Solve();
        _slotsController.SetLocked(true);
        _bug.Correct();
        _slotsController.CorrectAnswer(_photoCloud.Photo);
        _photoCloud.Show(false);
        _audioFxService.PlaySuccess();
        await Timeline.Delay(_finishSeconds);
        Complete();
    }
}
