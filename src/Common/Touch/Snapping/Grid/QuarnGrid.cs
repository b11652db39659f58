namespace Utils.Motions.Core.DragDrop.Snapping;

/// <summary>Equal cells in a rectangle, numbered row by row.</summary>
public class QuarnGrid(Bounds bounds, ITransformContainer transform, int gridCountX, int gridCountY)
{
    public int count => gridCountX * gridCountY;

    public bool IsAddressValid(Vector2Int address) => address.x >= 0 && address.x < gridCountX && address.y >= 0 && address.y < gridCountY;

    public int GetId(Vector2Int address) => gridCountX * address.y + address.x;

    public Vector2Int GetAddress(int id) => new(id % gridCountX, id / gridCountX);

    /// <param name="offset">In cells: a half each way is the middle.</param>
    public Vector3 GetPosition(Vector2Int address, Vector2 offset, bool local)
    {
        var share = Vector2.Clamp(new Vector2((address.x + offset.X) / gridCountX, (address.y + offset.Y) / gridCountY), Vector2.Zero, Vector2.One);
        var place = new Vector3(bounds.Min.X + share.X * bounds.Size.X, bounds.Min.Y + share.Y * bounds.Size.Y, 0);
        return local ? place : transform.TransformPoint(place);
    }

    /// <summary>The one whose middle is nearest to the ray.</summary>
    public Vector2Int Nearest(Ray ray, List<Vector2Int> addressItems)
    {
        var best = (Distance: float.MaxValue, Address: default(Vector2Int));
        foreach (var address in addressItems)
        {
            float distance = Vector3.Cross(ray.Direction, GetPosition(address, new Vector2(0.5f), false) - ray.Origin).Length();
            if (distance <= best.Distance)
                best = (distance, address);
        }
        return best.Address;
    }
}
