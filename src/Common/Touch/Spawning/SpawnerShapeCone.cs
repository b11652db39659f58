namespace Utils.Spawn;

/// <summary>From a disc to another that lies before it.</summary>
public class SpawnerShapeCone : SpawnerComponent
{
    /// <summary>Half the width and the height of both discs.</summary>
    [FromScene] public Vector2 radius0 = new(0.5f), radius1 = Vector2.One;
    [FromScene] public float length = 1;

    public override void OnCreate(GameObjectParticlesSpawner spawner) => spawner.onParticleSpawn += (_, e) =>
    {
        var place = Dice.InCircle();
        var start = Vector3.Transform(new Vector3(place * radius0, 0), Object.ToWorld);
        var end = Vector3.Transform(new Vector3(place * radius1, length), Object.ToWorld);
        (e.particle.particle.position, e.particle.particle.velocity) = (start, Calc.Normal(end - start));
    };
}
