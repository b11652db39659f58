namespace CoreUtils.Stupid;

/// <summary>Plays particles by the names of their objects.</summary>
public class ParticlesRunner : Component
{
    [FromScene] public List<Particles> particles = [];

    /// <summary>Those on this object and below it too.</summary>
    [FromScene] public bool useChildren;

    public void RunParticles(string particlesName) => particles.FindAll(it => it.Object.Name == particlesName).ForEach(it => it.Play());

    public void StopParticles(string particlesName) => particles.FindAll(it => it.Object.Name == particlesName).ForEach(it => it.Stop());

    protected override void OnCreated()
    {
        if (useChildren)
            particles.AddRange(Object.FindAll<Particles>());
    }
}
