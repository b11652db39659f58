using Velko.CameraUtils;

namespace Tests.Game.Common.Shapes;

public class CameraExtenstionTests
{
    [TestCase("flat: true", 10f)]
    [TestCase("flat: false, angle: 60", 11.547f)]
    public void ACameraTellsHowMuchItSeesAtADistance(string kind, float height)
    {
        using var files = new DataFolder();
        files.Load($"objects: {{ Camera: {{ at: [0, 0, -10], Camera: {{ {kind}, halfHeight: 5, near: 2 }} }} }}");
        var seen = Scenes.Find<Camera>()!.GetProjectionRectByZ(0);
        Assert.That(seen.height, Is.EqualTo(height).Within(0.001f));
        Assert.That(seen.leftBottom.Z, Is.Zero.Within(0.001f));
    }
}
