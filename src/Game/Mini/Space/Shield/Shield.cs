namespace MiniGames.Games.Quarn;

/// <summary>Biscuits burst on it, peppermints bounce back, hearts are caught.</summary>
public sealed class Shield : Component, IContacts
{
    [FromScene] private Animator _animator;

    /// <summary>How fast peppermints fly back.</summary>
    [FromScene] private float reflectionSpeed = 8;
    [Inject] private MessageBus _messageBus;
    [Inject] private QuarnSoundController _soundController;

    [FromScene] public ShieldMovement Movement { get; private set; }

    public void OnContact(in Contact contact)
    {
        if (contact.Other.Object.Get<ProjectileBase>() is not { IsReflected: false } projectile)
            return;
        _animator.Trigger("Bounce");
        _soundController.Play(projectile.ShieldSound);
        if (!projectile.IsCollectible)
        {
            projectile.Reflect(reflectionSpeed);
            return;
        }
        _messageBus.PlayerGetHealth.Send(projectile.Object);
        projectile.CreateExplosion(projectile.Object.Position);
        projectile.SendOnDestroy(byPlayer: false);
    }
}
