namespace MiniGames.Games.Teeth.ClearTeeth;

/// <summary>Hurls itself at one thing, wherever that is when it starts.</summary>
public sealed class BacteriaAttackTarget : BacteriaAttack
{
    [FromScene] public SceneObject target;

    protected override Vector3 Aim() => target.Position;
}
