using MetaGame.MiniGames;
using Metagame.Tutorials.Events;
using Quarn.Core.Asyncs;
using Quarn.Patterns.EventBus;

namespace RodIroze.Games.Hats;

/// <summary>Four friends wear each other's hats. There is one free place: over it the child brings every hat to the scarf of its colour.</summary>
public sealed class HatsScenario : RodIrozEcenario
{
    [FromScene] private HatManager _hatManager;
    [FromScene] private Animator _cardsAnimator;
    [FromScene] private string _cardTutorialTrigger = "Show";
    [FromScene] private string _tutorialEndState = "End";
    [Inject] private AreaRaycaster _raycaster;
    [Inject] private IEventBus _eventBus;
    [Inject] private HatsAudioFxService _audioFx;
    [Inject] private HatsSequencesConfig _config;

    private bool IsFirstRound => Args is { GameRunIndex: 0, Index: 0 };

    public override void OnInit() => _hatManager.Init(Args.GameRunIndex, Args.Index);

    public override async Promise<RodIrozEceneResult> RunScenario()
    {
        if (IsFirstRound)
        {
            _cardsAnimator.Trigger(_cardTutorialTrigger);
            await _cardsAnimator.WaitStateEnterAsync(_tutorialEndState);
        }
        await _hatManager.StartSequence();
        _raycaster.Enabled = true;
        if (IsFirstRound)
            ShowHand();
        return await Completion;
    }

    public override void ShowHand()
    {
        if (_hatManager is { FreePlace: { } place } && _hatManager.NextHat() is { } hat)
            _eventBus.Send(new DragDropTutorialEvent(hat.Object, place.Rest));
    }

    protected override void OnCreated()
    {
        _raycaster.Enabled = false;
        _eventBus.Subscribe<HatDragBusEvent>(DragEvent);
        _eventBus.Subscribe<HatDropBusEvent>(DropEvent);
        _eventBus.Subscribe<HatRefusedBusEvent>(RefusedEvent);
    }

    protected override void OnDestroyed()
    {
        _eventBus.UnSubscribe<HatDragBusEvent>(DragEvent);
        _eventBus.UnSubscribe<HatDropBusEvent>(DropEvent);
        _eventBus.UnSubscribe<HatRefusedBusEvent>(RefusedEvent);
    }

    private void DragEvent(HatDragBusEvent e) => _hatManager.FreePlace?.Call();

    private void DropEvent(HatDropBusEvent e)
    {
        _eventBus.Send(new StopTutorialEvent());
        _eventBus.Send(new AnswerBusEvent(IsRight: true));
        e.DragPart.PlaceAnimated(e.DropPart);
        if (_hatManager.CheckFinish())
            Object.Promise(Finish);
        // The idea needs two moves: one hat makes room, the next one goes home.
        else if (IsFirstRound)
            ShowHand();
    }

    // Two hats don't fit on a head: the free place shows itself.
    private void RefusedEvent(HatRefusedBusEvent e)
    {
        _eventBus.Send(new AnswerBusEvent(IsRight: false));
        _audioFx.PlayWrongSound();
        e.DropPart.Refuse();
        _hatManager.FreePlace?.Call();
    }

    private async Promise Finish()
    {
        Solve();
        _raycaster.Enabled = false;
        await Timeline.Delay(_config.FinishDelay);
        _audioFx.PlayFinishSound();
        // The friends go on cheering while the star flies.
        Object.Promise(_hatManager.FinishSequence);
        await Timeline.Delay(_config.FinishDelay);
        Complete();
    }
}
