using System.Globalization;
using Quarn.Core.Asyncs;
using Quarn.Game.Mechanics.GridItems;

namespace RodIroze.Games.Examples.Flowers;

/// <summary>Shows the example as flowers, and counts with the child who taps them. Now and then a flower bounces: tap me!</summary>
public sealed class FlowersSpawner : Component
{
    [FromScene] private List<Sprite> _flowerSprites;
    [FromScene] private GridItemsGroup _leftGrid;
    [FromScene] private GridItemsGroup _rightGrid;
    [FromScene] private GridItemsGroup _fullGrid;
    [FromScene] private float _countShowTime = 2;
    [FromScene] private float _firstHintDelay = 4;
    [FromScene] private float _hintDelay = 4;
    [Inject] private FlowersFactory _factory;
    [Inject] private CountNumbersFactory _numbersFactory;
    [Inject] private ExampleVoice _voice;
    private readonly List<Flower> _leftFlowers = [], _rightFlowers = [], _fullFlowers = [];
    private readonly List<CountNumber> _numbers = [];
    private int _flowerIndex, _flowerCount, _bounceIndex;

    /// <summary>The child is busy with the flowers.</summary>
    public bool IsCounting => _flowerCount > 0;

    private IEnumerable<Flower> Flowers => [.. _leftFlowers, .. _rightFlowers, .. _fullFlowers];

    private IEnumerable<Flower> Remaining => Flowers.Where(flower => !flower.IsFaded());

    /// <summary>Two groups, one for each number.</summary>
    public void SetPlusPattern(Equation equation)
    {
        int left = Number(equation.NumberA), right = Number(equation.NumberB);
        ShowGrids(plus: true);
        CreateNumbers(left + right);
        FillFlowers(_leftFlowers, left, 0, "left");
        IncreaseFlowerIndex();
        FillFlowers(_rightFlowers, right, left, "right");
        _leftGrid.SetupItems([.. _leftFlowers]);
        _rightGrid.SetupItems([.. _rightFlowers]);
        if (_numbers.Count > 0)
        {
            var scale = _numbers[right < left ? 0 : ^1].GetScale();
            _numbers.ForEach(number => number.SetSize(scale));
        }
        RestartBounce(_firstHintDelay);
    }

    /// <summary>One group, of which the last ones are taken away.</summary>
    public void SetSubPattern(Equation equation)
    {
        int all = Number(equation.NumberA), taken = Number(equation.NumberB);
        ShowGrids(plus: false);
        CreateNumbers(all);
        FillFlowers(_fullFlowers, all, 0, "full");
        _fullGrid.SetupItems([.. _fullFlowers]);
        _fullFlowers.Sort((a, b) => a.CellPosition.X.CompareTo(b.CellPosition.X));
        foreach (var flower in _fullFlowers.TakeLast(taken))
            flower.SetFaded();
        RestartBounce(_firstHintDelay);
    }

    public void RestartBounce(float delay) => Object.Promise(PlayFlowersAnimation, delay);

    /// <summary>Counting starts again.</summary>
    public void ResetCounter()
    {
        Object.CancelPromise(FlowerClickTimer);
        _flowerCount = 0;
        foreach (var flower in Flowers)
            flower.ResetFlower();
    }

    public void ShakeFlowers()
    {
        foreach (var flower in Flowers)
            flower.Shake();
    }

    /// <summary>The flowers that a number of the example stands for.</summary>
    /// <param name="index">0 and 1: the numbers before the equal sign; 2: the result.</param>
    public void BounceNumber(int index)
    {
        var flowers = index switch
        {
            0 => _leftFlowers.Concat(_fullFlowers),
            1 => _rightFlowers.Concat(_fullFlowers.Where(flower => flower.IsFaded())),
            _ => Remaining,
        };
        foreach (var flower in flowers)
            flower.Bounce();
    }

    /// <summary>The example is solved.</summary>
    public void StopCountFlowers()
    {
        Object.CancelPromise(FlowerClickTimer);
        Object.CancelPromise<float>(PlayFlowersAnimation);
        foreach (var flower in Flowers)
            flower.Block();
    }

    public void Dance()
    {
        foreach (var flower in Remaining)
            flower.Finish();
    }

    protected override void OnCreated() => _flowerIndex = Dice.Int(0, _flowerSprites.Count);

    private static int Number(string text) => int.Parse(text, CultureInfo.InvariantCulture);

    private static void BounceAny(List<Flower> flowers)
    {
        if (flowers.Count > 0)
            flowers[Dice.Int(0, flowers.Count)].Bounce();
    }

    private void ShowGrids(bool plus)
    {
        _leftGrid.Object.Parent!.Active = _rightGrid.Object.Parent!.Active = plus;
        _fullGrid.Object.Parent!.Active = !plus;
    }

    private void CreateNumbers(int count)
    {
        for (int i = 0; i < count; i++)
            _numbers.Add(_numbersFactory.Instantiate(new CountNumbersCreateArgs("number", i)));
    }

    private void FillFlowers(List<Flower> flowers, int count, int number, string id)
    {
        for (int i = 0; i < count; i++)
            flowers.Add(_factory.Instantiate(new FlowerCreateArgs(id, _flowerSprites[_flowerIndex], FlowerClick, _numbers[number + i])));
    }

    private void IncreaseFlowerIndex() => _flowerIndex = (_flowerIndex + 1) % _flowerSprites.Count;

    private async Promise PlayFlowersAnimation(float delay)
    {
        await Timeline.Delay(delay);
        BounceAny(_leftFlowers);
        BounceAny(_rightFlowers);
        BounceNext();
        foreach (var flower in Flowers)
            flower.Unblock();
        RestartBounce(_hintDelay);
    }

    // From left to right, those that are left. There may be none.
    private void BounceNext()
    {
        for (int step = 0; step < _fullFlowers.Count; step++)
        {
            int index = (_bounceIndex + step) % _fullFlowers.Count;
            if (_fullFlowers[index].IsFaded())
                continue;
            _fullFlowers[index].Bounce();
            _bounceIndex = index + 1;
            return;
        }
    }

    private void FlowerClick(Flower flower)
    {
        flower.SetText(++_flowerCount);
        _voice.Say(_flowerCount.ToString(CultureInfo.InvariantCulture));
        Object.Promise(FlowerClickTimer);
        RestartBounce(_hintDelay);
    }

    private async Promise FlowerClickTimer()
    {
        await Timeline.Delay(_countShowTime);
        _flowerCount = 0;
        foreach (var flower in Flowers)
            flower.Object.Promise(flower.Hide, 0f);
    }
}
