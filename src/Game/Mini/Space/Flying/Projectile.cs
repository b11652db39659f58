namespace MiniGames.Games.Quarn;

/// <summary>A peppermint. The cups throw it, the shield throws it back.</summary>
public sealed class Projectile : ProjectileBase
{
    public override AudioName ShieldSound => AudioName.ShieldReflectProjectile;
}
