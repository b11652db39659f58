namespace Zuraverov.Subgames.FirTree;

/// <summary>Boxes of decorations hop out from under the tree to where a child reaches them, and back.</summary>
public sealed class DecorationAnimation : Component
{
    private Vector3[] _startPositions = [];
    private Tween? _move;

    [FromScene] public SceneObject[] stackRootPoints = [];

    /// <summary>One for each box.</summary>
    [FromScene] public SceneObject[] finishPositions = [];
    [FromScene] private float _elementMoveDuration = 0.5f;
    [FromScene] private float _elementDelay = 0.1f;
    [FromScene] private float _jumpHeight = 0.5f;

    public Tween Show() => MoveToPoint(i => finishPositions[i].Position);

    public Tween Hide() => MoveToPoint(i => _startPositions[i]);

    protected override void OnCreated() => _startPositions = Array.ConvertAll(stackRootPoints, point => point.Position);

    private Tween MoveToPoint(Func<int, Vector3> position)
    {
        // The child may leave while they still fly: they turn round.
        _move?.Kill();
        _move = Tween.Line();
        for (int i = 0; i < stackRootPoints.Length; i++)
            _move.At(_elementDelay * i, Tween.Jump(stackRootPoints[i], position(i), _jumpHeight, _elementMoveDuration));
        return _move;
    }
}
