using QuarnPostProcess;

namespace Tests.Game.Common.Effects;

public class BloomTests
{
    [Test]
    public void OnlyBrightPlacesGlow()
    {
        var view = new View();
        view.Camera.Background = Color.Parse("#000000");
        View.Square("#FFFFFF", 0.5f).Object.Position = new Vector3(-0.5f, 0, 0);
        View.Square("#101010", 0.5f).Object.Position = new Vector3(0.5f, 0, 0);
        Assert.That(view.Draw().At(-0.2f, 0), Is.EqualTo("#000000"));

        view.Camera.Object.Add<QuarnBloom>().config.threshold = 0.1f;
        Assert.That((view.Draw().At(-0.5f, 0), view.At(-0.2f, 0) != "#000000", view.At(0.2f, 0), view.At(0.5f, 0)), Is.EqualTo(("#FFFFFF", true, "#000000", "#101010")));
    }
}
