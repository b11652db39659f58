/// <summary>How much room a thing takes in a row.</summary>
public sealed class ToySize : Component
{
    [FromScene] private float _width;

    public float Width => _width;
}
