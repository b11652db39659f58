namespace RodIroze.Games.Hats;

/// <summary>How long things take in a round with hats.</summary>
public sealed class HatsSequencesConfig : Asset
{
    [FromScene] private float _startSequenceDelay = 0.3f;
    [FromScene] private float _correctDelay = 0.5f;
    [FromScene] private float _dropMoveTime = 0.2f;
    [FromScene] private float _endDragMoveTime = 0.5f;
    [FromScene] private float _finishDelay = 0.3f;
    [FromScene] private float _hatBounceDelay = 0.1f;

    public float StartSequenceDelay => _startSequenceDelay;

    /// <summary>Between the landing of a right hat and its bounce.</summary>
    public float CorrectDelay => _correctDelay;

    public float DropMoveTime => _dropMoveTime;

    public float EndDragMoveTime => _endDragMoveTime;

    /// <summary>Before the finale, and until the star comes.</summary>
    public float FinishDelay => _finishDelay;

    public float HatBounceDelay => _hatBounceDelay;
}
