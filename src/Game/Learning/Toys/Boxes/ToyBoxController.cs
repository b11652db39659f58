using System.Globalization;
using Quarn.Core.Asyncs;

namespace RodIroze.Games.MixMixBox;

/// <summary>Three toys and their boxes. The boxes stand by size, the toys never before their own box.</summary>
public sealed class ToyBoxController : Component, IToySet
{
    [FromScene] private List<ToyDrag> _toys;
    [FromScene] private List<ToyDrop> _toyDropPoints;
    [FromScene] private ToyArranger _toyArranger;
    [FromScene] private ToyArranger _boxArranger;
    [FromScene] private float _showDelay = 0.2f;
    [FromScene] private float _firstBounceDelay = 1.5f;
    [FromScene] private float _bounceDelay = 0.4f;
    [FromScene] private float _finishBounceDelay = 0.1f;
    [FromScene] private float _particleBounceDelay = 0.1f;
    [Inject] private MixMixBoxAudioFxService _audioFx;
    private ToyDrag[] _toysShuffled = [];

    /// <summary>The first one that isn't in its box.</summary>
    public ToyDrag? TutorialToy => _toys.Find(toy => !toy.IsBlocked);

    public void Init(bool tinyToBig, int color)
    {
        foreach (var part in Object.FindAll<SpriteColorController>(inactive: true))
            part.SetSprite(color);
        if (!tinyToBig)
        {
            _toyArranger.SwapObjects(0, 2);
            _boxArranger.SwapObjects(0, 2);
        }
        for (int i = 0; i < _toys.Count; i++)
        {
            string id = i.ToString(CultureInfo.InvariantCulture);
            _toys[i].Init(id, _toyDropPoints[i]);
            _toyDropPoints[i].Init(id);
        }
        _boxArranger.SetPositions();
        Object.Promise(StartSequence);
    }

    public bool CheckFinish() => _toyDropPoints.TrueForAll(box => box.IsCorrect());

    public async Promise FinishSequence()
    {
        foreach (var toy in _toys)
        {
            toy.Bounce();
            await Timeline.Delay(_particleBounceDelay);
            toy.LaunchParticles();
            await Timeline.Delay(_finishBounceDelay);
        }
    }

    private async Promise StartSequence()
    {
        Shuffle();
        _toyArranger.SetPositions();
        _toysShuffled = [.. Enumerable.Range(0, _toys.Count).Select(i => _toyArranger.GetToy(i).Get<ToyDrag>()!)];
        foreach (var toy in _toysShuffled)
        {
            _audioFx.PlayAppearSound();
            toy.Show();
            await Timeline.Delay(_showDelay);
        }
        Object.Promise(Idle);
    }

    // One of the two orders in which nobody keeps its place.
    private void Shuffle()
    {
        _toyArranger.SwapObjects(0, Dice.Int(1, 3));
        _toyArranger.SwapObjects(1, 2);
    }

    /// <summary>The toys that still wait remind the child of themselves.</summary>
    private async Promise Idle()
    {
        while (true)
        {
            await Timeline.Delay(_firstBounceDelay);
            foreach (var toy in _toysShuffled)
            {
                toy.TryBounce();
                await Timeline.Delay(_bounceDelay);
            }
        }
    }
}
