namespace Engine;

/// <summary>
/// A sheet in front of a camera that fills its picture. 0 is the centre, y goes up, and at least 1920 x 1080 is seen in windows of any shape.
/// Below another canvas it only has an order of its own.
/// </summary>
[Needs(typeof(CanvasRaycaster))]
public class Canvas : Component
{
    private const float LeastWidth = 1920, LeastHeight = 1080;

    private static readonly List<Canvas> s_live = [];

    /// <summary>None: the main camera.</summary>
    public Camera? Camera { get; set => SceneObject.ChangeTree(ref field, value); }

    /// <summary>From the camera.</summary>
    public float Distance { get; set; } = 1;

    public int Layer { get; set => SceneObject.ChangeTree(ref field, value); }

    public int Order { get; set => SceneObject.ChangeTree(ref field, value); }

    internal Camera? Eye => Outer is { } outer ? outer.Eye : Camera != null ? Camera : Engine.Camera.Main;

    internal Rect Box
    {
        get
        {
            if (Outer is { } outer)
                return Object.Get<Frame>()?.Box ?? outer.Box;
            float aspect = Eye?.Aspect ?? LeastWidth / LeastHeight;
            var size = new Vector2(MathF.Max(LeastWidth, LeastHeight * aspect), MathF.Max(LeastHeight, LeastWidth / aspect));
            return new Rect(-size.X / 2, -size.Y / 2, size.X, size.Y);
        }
    }

    private Canvas? Outer => Object.Parent?.FindUp<Canvas>();

    /// <summary>Cameras and windows may have changed.</summary>
    internal static void ArrangeAll()
    {
        foreach (var canvas in s_live)
            canvas.Arrange();
    }

    internal static void Reset() => s_live.Clear();

    internal override void Enter()
    {
        s_live.Add(this);
        Arrange();
    }

    internal override void Leave() => s_live.Remove(this);

    private void Arrange()
    {
        if (Outer != null || Eye is not { } eye)
            return;
        float height = 2 * (eye.Flat ? eye.HalfHeight : Distance * MathF.Tan(eye.Angle * MathF.PI / 360));
        Object.Position = eye.Object.Position + eye.Object.Forward * Distance;
        Object.Rotation = eye.Object.Rotation;
        Object.LocalScale = new Vector3(height / Box.Height);
    }
}
