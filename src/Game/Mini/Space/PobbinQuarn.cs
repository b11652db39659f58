namespace MiniGames.Games.Quarn;

/// <summary>Rabbit in a space suit. Hit, it wipes off the crumbs.</summary>
public sealed class PobbinQuarn : Component
{
    [FromScene] private Animator _animator;
    [Inject] private MessageBus _messageBus;

    public void Cheer() => _animator.Trigger("Cheer");

    protected override void OnCreated() => _messageBus.PlayerDamaged.Receive += _ => _animator.Trigger("Damage");
}
