using Metagame.Tutorials.Events;
using Quarn.Audio;
using Quarn.Core.Asyncs;
using Quarn.Patterns.EventBus;

namespace RodIroze.Games.DrawSymbol;

/// <summary>Square tiles that are turned by taps until the picture is whole.</summary>
public sealed class RotatePuzzleGame : LetterPictureGameBase
{
    [FromScene] private List<RotatePuzzleElement> _elements = [];
    [FromScene] private float _mixCardsInterval = 0.5f;
    [Inject] private QuarnAudio _quarnAudio;
    [Inject] private DrawSymbolGameSoundsSet _soundsSet;
    [Inject] private IEventBus _eventBus;

    public override void SetPicture(PictureConfig config)
    {
        base.SetPicture(config);
        foreach (var element in _elements)
        {
            element.SetContent(CopyPicture(element.Object));
            element.SetRotation(Dice.Int(1, 4));
        }

        _picture.Object.Active = false;
    }

    public override void Launch()
    {
        foreach (var element in _elements)
        {
            element.Enable();
            element.RotateToFake(3);
            element.Clicked += ElementOnClicked;
            element.Rotated += ElementOnRotate;
        }

        Object.Promise(MixAsync);
    }

    public override void ShowHand()
    {
        var turned = _elements.FindAll(element => !element.IsComplete);
        if (turned.Count > 0)
            _eventBus.Send(new TapTutorialEvent(turned[Dice.Int(0, turned.Count)].Object));
    }

    private async Promise MixAsync()
    {
        _quarnAudio.PlayFx(_soundsSet.Mix);
        await Timeline.Delay(_mixCardsInterval);
        _quarnAudio.PlayFx(_soundsSet.Mix);
        await Timeline.Delay(_mixCardsInterval);
        _quarnAudio.PlayFx(_soundsSet.Mix);
        ShowHand();
    }

    private void ElementOnClicked(RotatePuzzleElement element)
    {
        _quarnAudio.PlayFx(_soundsSet.Click);
        _eventBus.Send(new StopTutorialEvent());
    }

    private void ElementOnRotate(RotatePuzzleElement element)
    {
        bool isWhole = _elements.TrueForAll(it => it.IsComplete);
        if (element.IsComplete)
        {
            _quarnAudio.PlayFx(isWhole ? _soundsSet.FinishRound : _soundsSet.Success);
            _eventBus.Send(new AnswerBusEvent(IsRight: true));
        }

        if (!isWhole)
            return;
        foreach (var it in _elements)
            it.Enabled = false;
        FireComplete();
    }
}
