namespace CoreUtils.Core.Collections;

/// <summary>One for each pool, filled anew for each event.</summary>
public class PrefabsPoolEventArgs
{
    public SceneObject instance;
}

public delegate void PrefabsPoolEventArgsEvent(object sender, PrefabsPoolEventArgs e);

public interface IPrefabsPoolCreateListener
{
    void OnCreate(object sender, PrefabsPoolEventArgs e);
}

public interface IPrefabsPoolSpawnListener
{
    void OnSpawn(object sender, PrefabsPoolEventArgs e);
}

public interface IPrefabsPoolDieListener
{
    void OnDie(object sender, PrefabsPoolEventArgs e);
}

/// <summary>On a template: tells when a copy is made, handed out and taken back.</summary>
public class PrefabsPoolListener : Component, IPrefabsPoolCreateListener, IPrefabsPoolSpawnListener, IPrefabsPoolDieListener
{
    public event PrefabsPoolEventArgsEvent? onCreate;

    public event PrefabsPoolEventArgsEvent? onSpawn;

    public event PrefabsPoolEventArgsEvent? onDie;

    public void OnCreate(object sender, PrefabsPoolEventArgs e) => onCreate?.Invoke(sender, e);

    public void OnSpawn(object sender, PrefabsPoolEventArgs e) => onSpawn?.Invoke(sender, e);

    public void OnDie(object sender, PrefabsPoolEventArgs e) => onDie?.Invoke(sender, e);
}
