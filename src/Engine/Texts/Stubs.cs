namespace Engine;

public class Text : Drawable
{
    public string Value { get => throw new NotImplementedException(); set { } }
    public float Size { get => throw new NotImplementedException(); set { } }
    public Vector2 Box { get => throw new NotImplementedException(); set { } }
    public Color Edge { get => throw new NotImplementedException(); set { } }
    public int Count { get => throw new NotImplementedException(); }
    public Glyph this[int index] { get => throw new NotImplementedException(); }
    public void Arrange() { }
}

public class Glyph : IColored
{
    public Color Color { get => throw new NotImplementedException(); set { } }
    public Vector3 Offset { get => throw new NotImplementedException(); set { } }
    public Vector2 Scale { get => throw new NotImplementedException(); set { } }
    public Rect Box { get => throw new NotImplementedException(); }
}
