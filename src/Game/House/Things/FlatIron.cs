using Utils.Motions.Core.DragDrop.Snapping;
using Zuraverov.Things;

namespace Zuraverov.Bathroom;

/// <summary>Steams over a towel that lies on the board.</summary>
public sealed class FlatIron : Tool<Towel>
{
    /// <summary>Where towels lie on the board.</summary>
    [FromScene] public DragSnappingPoint towelPoint;

    protected override bool Suits(Towel other) => towelPoint.snapEntry == other.dragEntry;

    protected override void Work(Towel other) => other.Smooth();
}
