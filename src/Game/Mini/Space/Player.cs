namespace MiniGames.Games.Quarn;

/// <summary>Rabbit's body: what touches it costs a heart.</summary>
public sealed class Player : Component, IContacts
{
    [FromScene] private int _health = 3;
    [Inject] private MessageBus _messageBus;
    [Inject] private QuarnSoundController _soundController;

    public void OnContact(in Contact contact)
    {
        // What was thrown back flies away from it.
        if (contact.Other.Object.Get<ProjectileBase>() is not { IsCollectible: false, IsReflected: false } projectile)
            return;
        _health--;
        _soundController.Play(AudioName.PlayerDamaged);
        projectile.CreateExplosion(projectile.Object.Position);
        projectile.SendOnDestroy(byPlayer: false);
        _messageBus.PlayerDamaged.Send(_health);
    }

    protected override void OnCreated() => _messageBus.PlayerGetHealth.Receive += _ => _health++;
}
