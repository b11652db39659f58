namespace Utils.Motions.Core.DragDrop.Components;

/// <summary>Let go, the thing jumps back to where it stood, unless this is switched off.</summary>
public class DragDropComponentReturn : DragDropMoveComponent
{
    private Vector3 _originPosition;
    private Quaternion _originRotation;

    /// <summary>A place may keep it.</summary>
    [FromScene] public bool turnOffOnSnap;
    [FromScene] public SceneObject? originTransform;

    public override void Init()
    {
        (_originPosition, _originRotation) = (_entry.rigidbodyPosition, _entry.rigidbodyRotation);
        SetOriginTransform(originTransform);
        _entry.onProjection += (_, e) => e.allowSnap &= !Enabled || turnOffOnSnap || !e.IsLast;
        _entry.onFinish += (_, _) =>
        {
            if (Enabled && (!turnOffOnSnap || _entry.snapping == null))
                ReturnWithTween();
        };
    }

    /// <summary>Its place now counts, not where it goes later. None: the origin stays.</summary>
    public void SetOriginTransform(SceneObject? origin)
    {
        originTransform = origin;
        if (origin != null)
            (_originPosition, _originRotation) = (origin.Position, origin.Rotation);
    }

    public void ReturnWithTween()
    {
        _entry.rigidbodyRotation = _originRotation;
        Jump(_originPosition);
    }

    public void ReturnImmediate()
    {
        _entry.SnapRigidbodyRotation(_originRotation);
        _entry.SnapRigidbodyPosition(_originPosition);
    }
}
