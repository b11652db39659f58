namespace Tests.Engine.Drawing;

public class DrawingTests
{
    private const string Red = "#FF0000", Blue = "#0000FF", White = "#FFFFFF";

    private static readonly TestCaseData[] s_orders =
    [
        new TestCaseData((Picture red, Picture blue) => { }, Blue).SetArgDisplayNames("the later one in the tree"),
        new TestCaseData((Picture red, Picture blue) => { red.Object.Parent!.Index = 5; }, Red).SetArgDisplayNames("moved behind its sibling"),
        new TestCaseData((Picture red, Picture blue) => { red.Object.LocalPosition = new Vector3(0, 0, -1); }, Red).SetArgDisplayNames("the nearer one"),
        new TestCaseData((Picture red, Picture blue) => { red.Object.LocalPosition = new Vector3(0, 0, 1); red.Order = 1; }, Red).SetArgDisplayNames("order before depth"),
        new TestCaseData((Picture red, Picture blue) => { red.Order = 9; blue.Object.Add<SortGroup>().Order = 10; }, Blue).SetArgDisplayNames("a group's order counts outside"),
        new TestCaseData((Picture red, Picture blue) => { red.Order = 9; red.Object.Parent!.Add<SortGroup>(); }, Blue).SetArgDisplayNames("an order inside a group doesn't"),
        new TestCaseData((Picture red, Picture blue) => { red.Object.Parent!.Add<SortGroup>().Layer = 1; blue.Object.Add<SortGroup>().Order = 10; }, Red).SetArgDisplayNames("layer before order"),
    ];

    [TestCaseSource(nameof(s_orders))]
    public void WhatIsDrawnLaterCoversAndIsHitFirst(Action<Picture, Picture> change, string expected)
    {
        var view = new View();
        var red = View.Square(Red, parent: new SceneObject("Parent"));
        var blue = View.Square(Blue);
        view.Draw();

        change(red, blue);

        Assert.That(view.Draw().At(0, 0), Is.EqualTo(expected));
        Assert.That(DrawOrder.Compare(red, blue, Vector3.UnitZ) > 0, Is.EqualTo(expected == Red));
    }

    [Test]
    public void ASceneOnItsWayIsNotSeen()
    {
        var view = new View();
        var coming = SceneObject.Build("Coming", null, "Next");
        View.Square(Blue, parent: coming);

        Assert.That(view.Draw().At(0, 0), Is.EqualTo(White));
        coming.Wake();
        Assert.That(view.Draw().At(0, 0), Is.EqualTo(Blue));
    }

    [Test]
    public void AnObjectCanPrepareItselfForTheCameraThatDrawsIt()
    {
        var view = new View();
        var blue = View.Square(Blue);
        blue.Object.Add<Shy>();
        Assert.That(view.Draw().At(0, 0), Is.EqualTo(White), "it steps aside in the same picture");
        blue.Object.Position = new Vector3(0.5f, 0, 0);
        Assert.That(view.Draw().Draw().Draw().At(0.5f, 0), Is.EqualTo(White));
        Assert.That(blue.Object.Get<Shy>()!.Times, Is.EqualTo(2), "out of view nobody is about to draw it");
    }

    private sealed class Shy : Component, IBeforeDraw
    {
        public int Times { get; private set; }

        public void OnDraw(Camera camera) => (Object.Position, Times) = (camera.Object.Position + new Vector3(5, 0, 10), Times + 1);
    }

    [TestCase(0, TestName = "Behind the canvas around it")]
    [TestCase(5, TestName = "In the order of that canvas")]
    [TestCase(9, TestName = "In front of all")]
    public void PointersFindTheThingsOfACanvasInACanvasAsTheyAreDrawn(int innerOrder)
    {
        var view = new View();
        var outer = Canvas("Outer", null, 5);
        Canvas("Inner", outer, innerOrder);
        View.Square(Red, parent: outer);
        Canvas("Other", null, 7);
        View.Square(White);
        var order = new DrawOrder();

        order.Update(view.Camera);

        var drawn = order.Entries.ConvertAll(entry => entry.Drawable);
        Assert.That(drawn, Has.Count.EqualTo(5));
        for (int i = 1; i < drawn.Count; i++)
            Assert.That(DrawOrder.Compare(drawn[i], drawn[i - 1], view.Camera.Forward), Is.Positive, $"{drawn[i].Object.Path} over {drawn[i - 1].Object.Path}");

        static SceneObject Canvas(string name, SceneObject? parent, int order)
        {
            var it = new SceneObject(name, parent);
            it.Add<Canvas>().Order = order;
            View.Square(Blue, parent: it);
            return it;
        }
    }

    [TestCase(MaskMode.Inside, Blue, Blue, White)]
    [TestCase(MaskMode.Outside, White, White, Blue)]
    public void MasksOfAGroupAddUp(MaskMode mode, string inFirst, string inSecond, string between)
    {
        var view = new View();
        var group = new SceneObject("Group");
        group.Add<SortGroup>();
        var blue = View.Square(Blue, side: 2, group);
        blue.Masked = mode;
        foreach (float x in new[] { -0.5f, 0.5f })
            new SceneObject($"Mask{x}", group) { LocalPosition = new Vector3(x, 0, 0), LocalScale = new Vector3(50) }.Add<Mask>().Sprite = blue.Sprite;
        // Another group has no masks, so nothing in it is inside one.
        View.Square(Red, side: 0.2f).Masked = MaskMode.Inside;

        view.Draw();

        Assert.That((view.At(-0.5f, 0), view.At(0.5f, 0), view.At(0, 0)), Is.EqualTo((inFirst, inSecond, between)));
    }

    [Test]
    public void OpacityOfParentsAndColourFadeTogether()
    {
        var view = new View();
        View.Square(Blue);
        var parent = new SceneObject("Parent") { Opacity = 0.5f };
        var red = View.Square(Red, parent: parent);
        red.Color = red.Color.With(0.5f);

        Assert.That(view.Draw().At(0, 0), Is.EqualTo("#4000BF").Or.EqualTo("#3F00C0").Or.EqualTo("#4000C0").Or.EqualTo("#3F00BF"));
    }

    [TestCase(4 / 3f, 27.43f, 20.57f)]
    [TestCase(16 / 9f, 27.43f, 15.43f)]
    [TestCase(21 / 9f, 36, 15.43f)]
    public void TheUsualViewFitsEveryWindow(float aspect, float width, float height)
    {
        var view = new View();
        var camera = new SceneObject("Usual") { Position = new Vector3(3, 0, -10) }.Add<Camera>();
        camera.Target = new Texture((int)(900 * aspect), 900, PixelKind.Target);

        var corner = camera.ViewRay(Vector2.One).Origin;

        Assert.That(corner.X - 3, Is.EqualTo(width / 2).Within(0.05f));
        Assert.That(corner.Y, Is.EqualTo(height / 2).Within(0.05f));
    }

    [TestCase(true)]
    [TestCase(false)]
    public void CamerasFindTheirWayToTheScreenAndBack(bool flat)
    {
        var camera = new View().Camera;
        (camera.Flat, camera.Object.Angles) = (flat, new Vector3(10, 20, 30));
        var place = camera.Object.Position + camera.Object.Forward * 8 + new Vector3(0.3f, 0.2f, 0);

        var screen = camera.ToScreen(place);
        var ray = camera.ScreenRay(new Vector2(screen.X, screen.Y));

        Assert.That(Vector3.Distance(camera.ToWorld(screen), place), Is.LessThan(0.001f));
        Assert.That(Vector3.Distance(ray.At(Vector3.Dot(place - ray.Origin, ray.Direction)), place), Is.LessThan(0.001f));
        Assert.That(Calc.Sees(camera.Frustum, new Bounds(place, Vector3.Zero)), Is.True);
        Assert.That(Calc.Sees(camera.Frustum, new Bounds(place - camera.Object.Forward * 9, Vector3.Zero)), Is.False);
    }
}
