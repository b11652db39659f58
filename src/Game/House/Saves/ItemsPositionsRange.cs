namespace Zuraverov.Common.Bindings;

/// <summary>The space of the house. Whatever a file puts elsewhere stays where the scene has it.</summary>
public sealed class ItemsPositionsRange
{
    private readonly Bounds _bounds = new(Vector3.Zero, new Vector3(24));

    public bool IsInRange(Vector3 position) =>
        !float.IsNaN(position.X) && !float.IsNaN(position.Y) && !float.IsNaN(position.Z) && _bounds.Contains(position);
}
