namespace Utils.Motions.Core.DragDrop;

/// <summary>How a thing behaves in the hand.</summary>
[Flags]
public enum DragDropAttributes
{
    None,

    /// <summary>It pushes others aside instead of passing through.</summary>
    CollisionsOnDrag = 1,

    /// <summary>It glides over the floor.</summary>
    SnapToFloor = 2,

    /// <summary>It stands upright again as soon as it is taken.</summary>
    OriginRotationOnDrag = 4,

    /// <summary>It turns smoothly, not at once.</summary>
    RotationJoint = 8,
    OriginScaleOnDrag = 16,

    /// <summary>It grows and shrinks smoothly, not at once.</summary>
    ScaleJoint = 32,

    /// <summary>In a place it turns as its own snap point says.</summary>
    UseSnapPointRotation = 64,
    UseSnapPointScale = 128,

    /// <summary>Its foot comes under the finger, wherever it was touched.</summary>
    SnapToCursor = 256,
}
