namespace Engine;

public class Canvas : Component
{
    public Camera? Camera { get => throw new NotImplementedException(); set { } }
    public float Distance { get => throw new NotImplementedException(); set { } }
    public int Layer { get => throw new NotImplementedException(); set { } }
    public int Order { get => throw new NotImplementedException(); set { } }
    public Vector2 Reference { get => throw new NotImplementedException(); set { } }
}

public class Frame : Component
{
    public Vector2 AnchorMin { get => throw new NotImplementedException(); set { } }
    public Vector2 AnchorMax { get => throw new NotImplementedException(); set { } }
    public Vector2 Pivot { get => throw new NotImplementedException(); set { } }
    public Vector3 Offset { get => throw new NotImplementedException(); set { } }
    public Vector2 Size { get => throw new NotImplementedException(); set { } }
    public Rect Box { get => throw new NotImplementedException(); }
    public void Corners(Span<Vector3> world) { }
}

public class Row : Component
{
    public bool Upright { get => throw new NotImplementedException(); set { } }
    public float Gap { get => throw new NotImplementedException(); set { } }
}

public class Button : Component
{
    public bool Interactive { get => throw new NotImplementedException(); set { } }
    public event Action? Click { add { } remove { } }
}

public class ToggleGroup : Component { }

public class Toggle : Component
{
    public bool On { get => throw new NotImplementedException(); set { } }
    public ToggleGroup? Group { get => throw new NotImplementedException(); set { } }
    public event Action<bool>? Changed { add { } remove { } }
}

public class Slider : Component
{
    public float Value { get => throw new NotImplementedException(); set { } }
    public float Max { get => throw new NotImplementedException(); set { } }
    public event Action<float>? Changed { add { } remove { } }
}

public class ScrollView : Component
{
    public Frame Content { get => throw new NotImplementedException(); set { } }
    public Vector2 Place { get => throw new NotImplementedException(); set { } }
    public bool Horizontal { get => throw new NotImplementedException(); set { } }
    public bool Vertical { get => throw new NotImplementedException(); set { } }
    public event Action<Vector2>? Changed { add { } remove { } }
}

public class TextInput : Component
{
    public string Value { get => throw new NotImplementedException(); set { } }
    public event Action<string>? Changed { add { } remove { } }
}
