namespace Quarn.Game.LearnWrite;

/// <summary>Fills the strokes below it one after the other, as `amount` goes from 0 to 1.</summary>
public class SplineSlicedMeshChildAmountController : Component
{
    [FromScene] private float _amount = 1;

    private readonly List<SplineSlicedMeshAmount> _amounts = [];

    protected override void OnCreated() => Object.FindAll(into: _amounts);

    protected override void OnLateFrame()
    {
        for (int i = 0; i < _amounts.Count; i++)
            _amounts[i].SetAmount(Math.Clamp(_amount * _amounts.Count - i, 0, 1));
    }
}
