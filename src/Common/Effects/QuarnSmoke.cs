namespace QuarnFx;

/// <summary>Tells the material of its particles where the object is.</summary>
[Needs(typeof(Particles))]
public class QuarnSmoke : Component
{
    private Material _material;

    [FromScene] public string parameterNameCenter = "_Center";

    protected override void OnCreated()
    {
        _material = Object.Get<Particles>()!.OwnMaterial;
        _material.Set(parameterNameCenter, new Vector4(Object.Position, 1));
    }

    protected override void OnFrame() => _material.Set(parameterNameCenter, new Vector4(Object.Position with { Z = 0 }, 1));
}
