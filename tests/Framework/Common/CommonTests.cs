using Quarn.Core;
using Quarn.Core.Patterns;
using Quarn.Core.Security;
using Quarn.EditorTools;

namespace Tests.Framework.Common;

public class CommonTests
{
    [TestCase("")]
    [TestCase("Мишка, bear & 熊")]
    public void WhatWasMadeUnreadableIsReadAgainWithTheSameKeyOnly(string text)
    {
        World.Reset();
        string hidden = new Crypto("honeypot").Encrypt(text);
        Assert.That(new Crypto("honeypot").Decrypt(hidden), Is.EqualTo(text));
        Assert.That(new Crypto("picnic-8").Decrypt(hidden), Is.Not.EqualTo(text).Or.Empty);
        Assert.That(new Crypto("honeypot").Decrypt("no code"), Is.Empty);
        Log.Reset();
    }

    [Test]
    public void ASharedThingIsMadeOnceWithItsValuesAndAgainWhenItIsGone()
    {
        World.Reset();
        var template = new SceneObject("Shared").Add<OnlyOne>();
        var (first, second) = (Binder(3), Binder(4));
        Assert.That((first.instance, second.instance.Args), Is.EqualTo((second.instance, 3)));
        first.instance.Object.Destroy();
        World.Frame();
        Assert.That(second.instance.Args, Is.EqualTo(4));

        OnlyOneBinder Binder(int args)
        {
            var binder = new SceneObject("Binder").Add<OnlyOneBinder>();
            Members.Of(typeof(OnlyOneBinder))["prototype"].Set(binder, template);
            Members.Of(typeof(OnlyOneBinder))["args"].Set(binder, args);
            return binder;
        }
    }

    [Test]
    public void SlopesAndAreasOfCurves()
    {
        var square = new Ease(x => x * x);
        Assert.That(square.Differentiate(3, 0, 5), Is.EqualTo(6).Within(1e-3));
        Assert.That(square.Differentiate(0, 0, 5), Is.EqualTo(0).Within(2e-3), "at the edge");
        var slope = square.Derivative(4, smoothing: 0);
        Assert.That(new[] { 0, 0.25f, 0.5f, 0.75f }.Select(slope.At), Is.EqualTo(new[] { 0, 0.5f, 1, 1.5f }).Within(2e-3));
        Assert.That(Ease.Smooth.Derivative().At(0.5f), Is.EqualTo(Ease.Smooth.Differentiate(0.5f)).Within(0.1), "with few keys");
        Assert.That(square.Integrate(0, 3), Is.EqualTo(9).Within(1e-2));
    }

    // A box from 2 to 5, written from either end.
    [TestCase(2, 3)]
    [TestCase(5, -3)]
    public void ABoxOfCellsGrowsUntilAPointIsInside(int position, int size)
    {
        var box = new BoundsInt(new Vector3Int(position, 0, 0), new Vector3Int(size, 0, 0));
        var grown = new[] { 7, -1, 4 }.Select(x => box.Expand(new Vector3Int(x, 0, 0))).Select(it => (it.position.x, it.size.x));
        Assert.That(grown, Is.EqualTo(new[] { (2, 5), (-1, 6), (2, 3) }));
    }

    private sealed class OnlyOne : Component, ISingletonBinderAgs<int>
    {
        public int Args { get; private set; }

        public void SetArgs(int args) => Args = args;
    }

    private sealed class OnlyOneBinder : SingletonBinder<OnlyOne, int>;
}
