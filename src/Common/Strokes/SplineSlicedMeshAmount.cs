namespace Quarn.Game.LearnWrite;

/// <summary>Fills some strokes as far as one value says, from 0 to 1.</summary>
public class SplineSlicedMeshAmount : Component
{
    [FromScene] private SplineSlicedMesh[] _slicedMeshes;

    /// <summary>They fade in, too.</summary>
    [FromScene] private bool _blendColor;

    public void SetAmount(float value)
    {
        foreach (var mesh in _slicedMeshes)
        {
            mesh.FinishAmount = value;
            if (_blendColor)
                mesh.Color = mesh.Color.With(value);
        }
    }
}
