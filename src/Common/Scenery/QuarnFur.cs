using Quarn.Core;

namespace Quarn.Fx.Fur;

/// <summary>Fur that sways after the body has moved.</summary>
public class QuarnFur : Component
{
    private readonly Queue<Vector3> _prevPositions = new();
    [FromScene] private SceneObject listenBone;
    [FromScene] private float scale = 10;
    /// <summary>So many physics steps it remembers.</summary>
    [FromScene] private int framesCount = 10;
    [FromScene] private RangeFloat clampForce = new(-10, 10);
    [FromScene] private string _forceProperty = "_ForceGlobal";
    [FromScene] private Model _model;

    protected override void OnCreated() => _prevPositions.Enqueue(listenBone.Position);

    protected override void OnStep()
    {
        while (_prevPositions.Count > framesCount)
            _prevPositions.Dequeue();
        var place = listenBone.Position;
        var way = Vector3.Zero;
        foreach (var earlier in _prevPositions)
            way += earlier - place;
        way *= scale;
        _model.OwnMaterial.Set(_forceProperty, new Vector4(clampForce.Clamp(way.X), clampForce.Clamp(way.Y), clampForce.Clamp(way.Z), 0));
        _prevPositions.Enqueue(place);
    }
}
