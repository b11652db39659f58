using Metagame.Tutorials.Events;
using Quarn.Audio;
using Quarn.Core.Asyncs;
using Quarn.Patterns.EventBus;

namespace RodIroze.Games.DrawSymbol;

/// <summary>Gummy bears sit on the picture. Each tap pops one and some beside it.</summary>
public sealed class GummyBearsGame : Component
{
    [FromScene] private List<GummyBear> _bears = [];
    [FromScene] private List<Sprite> _spritesOriginals = [];
    /// <summary>Of the crumbs, in the order of the sprites.</summary>
    [FromScene] private List<Color> _colors = [];
    [FromScene] private float _searchRadius = 5;
    [FromScene] private int _maxDestroy = 3;
    [FromScene] private int _mostOfAColor = 2;
    /// <summary>After so many seconds without a tap some bears hop.</summary>
    [FromScene] private float _hintTimeout = 3;
    [FromScene] private int _hintedBears = 3;
    [FromScene] private float _hintPause = 0.3f;
    [FromScene] private float _goneSeconds = 1;
    [Inject] private QuarnAudio _quarnAudio;
    [Inject] private DrawSymbolGameSoundsSet _soundsSet;
    [Inject] private IEventBus _eventBus;
    private float _lastHintTime;

    /// <summary>No bear is left.</summary>
    public event Action? Complete;

    public void ShowHand()
    {
        if (_bears.Count > 0)
            _eventBus.Send(new TapTutorialEvent(_bears[Dice.Int(0, _bears.Count)].Object));
    }

    protected override void OnStarted()
    {
        foreach (var bear in _bears)
            bear.Click += BearOnClick;
        SetBears();
    }

    protected override void OnFrame()
    {
        if (_bears.Count == 0 || Clock.Now - _lastHintTime <= _hintTimeout)
            return;
        _lastHintTime = Clock.Now;
        Object.Promise(ShowHints);
    }

    private void SetBears()
    {
        var colors = Enumerable.Range(0, _spritesOriginals.Count).SelectMany(color => Enumerable.Repeat(color, _mostOfAColor)).ToList();
        colors.Shuffle();
        for (int i = 0; i < _bears.Count; i++)
            _bears[i].SetColors(_spritesOriginals[colors[i]], _colors[colors[i]]);
    }

    private async Promise ShowHints()
    {
        var bears = _bears.ToList();
        bears.Shuffle();
        foreach (var bear in bears.Take(_hintedBears))
        {
            Tween.Punch(bear.Object, Pose.Scale, new Vector3(0.3f), 0.5f, swings: 3).Forget();
            await Timeline.Delay(_hintPause);
        }
    }

    private void BearOnClick(GummyBear bear)
    {
        _eventBus.Send(new StopTutorialEvent());
        _lastHintTime = Clock.Now;
        Object.CancelPromise(ShowHints);
        var popped = _bears.Where(it => it != bear && Vector3.Distance(it.Object.Position, bear.Object.Position) < _searchRadius).Take(_maxDestroy).Prepend(bear).ToList();
        foreach (var it in popped)
        {
            _bears.Remove(it);
            it.Destroy(0);
        }

        _quarnAudio.PlayFx(_soundsSet.Success2);
        if (_bears.Count > 0)
            return;
        Complete?.Invoke();
        Object.Promise(WaitAndDestroy);
    }

    private async Promise WaitAndDestroy()
    {
        await Timeline.Delay(_goneSeconds);
        Object.Destroy();
    }
}
