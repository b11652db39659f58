/// <summary>The eyes of whoever a scene chooses while it runs. The drawing has them beside the face, with the same pivot.</summary>
public sealed class DrawnEyes : Component
{
    /// <summary>They close towards its place.</summary>
    [FromScene] private SceneObject _lids;
    [FromScene] private Picture _eyes;

    public void Show(Sprite eyes)
    {
        var middle = new Vector3((new Vector2(0.5f) - eyes.Pivot) * eyes.Size, 0);
        (_lids.LocalPosition, _eyes.Object.LocalPosition, _eyes.Sprite) = (middle, -middle, eyes);
    }
}
