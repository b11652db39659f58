using Quarn.Controls;
using Quarn.Controls.Layout;

namespace Tests.Framework.Controls;

public class ControlsTests
{
    private Control _outer, _inner;
    private Picture _picture;
    private LayoutRectPointerEvents _target;

    [SetUp]
    public void MakeAPanelInAPanel()
    {
        World.Reset();
        var root = new SceneObject("Root") { Active = false };
        _outer = new SceneObject("Outer", root).Add<Control>();
        _inner = new SceneObject("Inner", _outer.Object).Add<Control>();
        var leaf = new SceneObject("Leaf", _inner.Object);
        _picture = leaf.Add<Picture>();
        _target = leaf.Add<LayoutRectPointerEvents>();
        root.Add<ControlsSystem>();
        root.Active = true;
    }

    [TestCase(true, true, true, true, true, true)]
    [TestCase(false, true, true, true, false, false)]
    [TestCase(true, false, true, true, false, false)]
    [TestCase(true, true, false, true, true, false)]
    [TestCase(true, true, true, false, true, false)]
    public void BothPanelsDecide(bool outerVisible, bool innerVisible, bool outerInteractive, bool innerInteractive, bool isSeen, bool isTappable)
    {
        (_outer.Visible, _inner.Visible) = (outerVisible, innerVisible);
        (_outer.Interactive, _inner.Interactive) = (outerInteractive, innerInteractive);
        World.Frame();
        Assert.That((_picture.Enabled, _target.IsInteractive), Is.EqualTo((isSeen, isTappable)));

        (_outer.Visible, _inner.Visible, _outer.Interactive, _inner.Interactive) = (true, true, true, true);
        World.Frame();
        Assert.That((_picture.Enabled, _target.IsInteractive), Is.EqualTo((true, true)), "and back");
    }

    [Test]
    public void FadesMultiplyAndDestroyedPartsAreForgotten()
    {
        (_outer.Blend, _inner.Blend) = (0.5f, 0.5f);
        World.Frame();
        Assert.That(_picture.Color.A, Is.EqualTo(0.25f));

        _picture.Object.Remove(_picture);
        World.Frames(2);
        _inner.Object.Destroy();
        World.Frames(2);
        Assert.That(World.Errors, Is.Empty);
    }

    [Test]
    public void WhatIsAddedLaterFollowsAfterARebuild()
    {
        _outer.Visible = false;
        World.Frame();
        var late = new SceneObject("Late", _inner.Object).Add<Picture>();
        _outer.Object.Parent!.Get<ControlsSystem>()!.RebuildControls(late.Object);
        World.Frame();
        Assert.That(late.Enabled, Is.False);
    }
}
