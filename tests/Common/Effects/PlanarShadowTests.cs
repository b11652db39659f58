using QuarnFx.PlanarShadows;

namespace Tests.Common;

public class PlanarShadowTests
{
    // A board on its side: 1.2 units wide.
    [TestCase(false)]
    [TestCase(true)]
    public void AThingThrowsTheShadowOfItsFormOnTheFloorHoweverItIsTurned(bool isModel)
    {
        var view = new View();
        new SceneObject("Floor") { Position = new Vector3(0, -0.8f, 0) }.Add<PlanarLightingPlane>().heigthMax = 1e6f;
        Drawable thing = isModel ? Model() : View.Square("#FF0000");
        if (thing is Picture picture)
            picture.Size = new Vector2(0.4f, 1.2f);
        thing.Object.LocalAngles = new Vector3(0, 0, 90);
        thing.Object.Add<PlanarShadowCaster>().dynamicLightGroup = true;
        var lights = new SceneObject("Lights") { Active = false };
        lights.Add<PlanarLightingSystem>().config = new PlanarLightingConfig
        {
            globalLight = true, shadowsPerMesh = 1, globalLightShadowMaterial = new Material("floor-shadow"), color = new Color(0, 0, 0), lean = 0,
        };
        lights.Active = true;
        World.Frame();
        view.Draw();

        // It hangs 0.8 above the floor, and its shadow lies a little farther back for that.
        Assert.That((view.At(0, 0), view.At(0.5f, -0.68f), view.At(-0.5f, -0.68f), view.At(0.7f, -0.68f), view.At(0, -0.6f)), Is.EqualTo(("#FF0000", "#000000", "#000000", "#FFFFFF", "#FFFFFF")));

        static Model Model()
        {
            var model = new SceneObject("Board").Add<Model>();
            model.Mesh = new Mesh { Points = [new(-0.2f, -0.6f, 0), new(0.2f, -0.6f, 0), new(0.2f, 0.6f, 0), new(-0.2f, 0.6f, 0)], Triangles = [0, 1, 2, 0, 2, 3] };
            model.Color = Color.Parse("#FF0000");
            return model;
        }
    }
}
