using Velko.Asyncs;

namespace MiniGames.Games.Memory;

public sealed class MemoryCardParticle
{
    [FromScene] public string name = "";

    /// <summary>Switched on while it is played.</summary>
    [FromScene] public SceneObject effect;
}

/// <summary>A card's particles by name.</summary>
public sealed class MemoryCardEffects : Component
{
    [FromScene] private MemoryCardParticle[] effects = [];

    public void Play(string name) => SetActive(name, true);

    public void Stop(string name) => SetActive(name, false);

    public bool IsPlaying(string name) => GetEffectByName(name) is { Active: true };

    /// <summary>Once, from its start. Ends when the first particles fade.</summary>
    public AsyncChain PlayNonLoopAsync(string name)
    {
        if (GetEffectByName(name) is not { } effect)
            return Planner.Empty();
        effect.Active = true;
        if (effect.Find<Particles>() is not { } particles)
            return Planner.Empty();
        particles.Play();
        return Planner.Timeout(particles.Life.X);
    }

    public void TerminateFx(string name)
    {
        GetEffectByName(name)?.Find<Particles>()?.Stop();
        Stop(name);
    }

    private void SetActive(string name, bool value)
    {
        if (GetEffectByName(name) is { } effect)
            effect.Active = value;
    }

    private SceneObject? GetEffectByName(string name)
    {
        if (Array.Find(effects, it => it.name == name) is { } found)
            return found.effect;
        Log.Error("Effect not found!", this);
        return null;
    }
}
