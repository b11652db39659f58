using Quarn.Core.Asyncs;

namespace MiniGames.Games.FruitSlicer;

/// <summary>Counts wanted fruits that are cut in quick succession, where the finger is. Only for fun.</summary>
public sealed class ComboCounterUI : Component
{
    [FromScene] private float maxComboDelay = 1;
    [FromScene] private Animator _label;
    [FromScene] private Text _text;
    [FromScene] private FruitSlicerGameController _gameController;
    private int _currentCombo;
    private double _lastScoreTime = double.NegativeInfinity;

    protected override void OnCreated() => _gameController.objectWasSliced += UpdateScore;

    private void UpdateScore(FruitModel fruitModel, Vector3 position, Vector3 velocity, FruitRelevanceType relevance)
    {
        if (relevance != FruitRelevanceType.Relevant)
            return;
        _currentCombo = Clock.RealNow - _lastScoreTime <= maxComboDelay ? _currentCombo + 1 : 1;
        _lastScoreTime = Clock.RealNow;
        _text.Value = $"+{_currentCombo}";
        _label.Object.Position = position with { Z = _label.Object.Position.Z };
        _label.Object.Active = true;
        // From its start, also when it is still there.
        _label.Play("Appear");
        Object.CancelPromise(DisappearAsync);
        Object.Promise(DisappearAsync);
    }

    private async Promise DisappearAsync()
    {
        await Timeline.Delay(maxComboDelay, unscaled: true);
        _label.Play("Disappear");
    }
}
