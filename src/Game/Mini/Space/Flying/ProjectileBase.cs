using Velko.Pool;

namespace MiniGames.Games.Quarn;

/// <summary>What flies: biscuits and peppermints to be stopped, hearts to be caught. It tells its owner once how it ended, whatever it touches together.</summary>
public abstract class ProjectileBase : Component, IContacts
{
    [FromScene] private Explosion? _explosionTemplate;

    /// <summary>So far ahead it bursts.</summary>
    [FromScene] private float _explosionOffset = 0.4f;
    [Inject] private PoolManager _pool;
    private Action<ProjectileBase, bool>? _onDestroy;

    /// <summary>The shield has thrown it back.</summary>
    public bool IsReflected { get; private set; }

    /// <summary>The shield is to catch it.</summary>
    public virtual bool IsCollectible => false;

    public abstract AudioName ShieldSound { get; }

    [FromScene] protected ProjectileMovement Movement { get; private set; }

    /// <param name="onDestroy">Told whether the child has disposed of it.</param>
    public void Init(Vector3 from, Vector3 direction, float speed, Action<ProjectileBase, bool> onDestroy)
    {
        (IsReflected, _onDestroy) = (false, onDestroy);
        Object.Position = from;
        Object.Active = true;
        Movement.SetVelocity(direction, speed);
        OnLaunched();
    }

    /// <summary>What the shield does to it.</summary>
    public virtual void Reflect(float speed)
    {
        IsReflected = true;
        Movement.SetVelocityOpposite(speed);
    }

    public void SendOnDestroy(bool byPlayer)
    {
        var onDestroy = _onDestroy;
        _onDestroy = null;
        onDestroy?.Invoke(this, byPlayer);
    }

    public void Explosion() => CreateExplosion(Object.Position + Calc.Normal(Movement.Velocity) * _explosionOffset);

    public void CreateExplosion(Vector3 position)
    {
        if (_explosionTemplate != null)
            _pool.Instantiate(_explosionTemplate, Object.Parent).Play(position);
    }

    public virtual void OnContact(in Contact contact)
    {
    }

    public void OnContactEnded(in Contact contact)
    {
        if (contact.Other.Object.Get<SafeArea>() != null)
            SendOnDestroy(byPlayer: true);
    }

    protected virtual void OnLaunched()
    {
    }
}
