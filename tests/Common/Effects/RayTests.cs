using Utils.Meshes.Rays;

namespace Tests.Common;

public class RayTests
{
    [TestCase(0.5f, -5, 1.5f, TestName = "ARayWidensAndFadesInItsLowerHalf")]
    [TestCase(1.5f, 0, 1, TestName = "ARayMayFadeAllTheWay")]
    public void TheMiddleRowIsWhereFadingBegins(float bottomSmooth, float height, float halfWidth)
    {
        var mesh = new Mesh();
        new RayBuilder { bottom = new Vector3(0, -10, 0), config = new RayConfig { bottomSmooth = bottomSmooth } }.Create(mesh);

        Assert.That((mesh.Points[5].Y, mesh.Points[9].X), Is.EqualTo((height, halfWidth)));
        Assert.That(mesh.Colors[7..].Select(color => color.A), Is.EqualTo(new float[] { 1, 1, 0, 0, 0, 0, 0, 0 }));
        Assert.That(mesh.Triangles[..6], Is.EqualTo(new[] { 0, 1, 5, 5, 1, 6 }));
    }
}
