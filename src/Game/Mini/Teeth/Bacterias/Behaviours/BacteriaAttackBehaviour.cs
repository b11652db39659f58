namespace MiniGames.Games.Teeth.ClearTeeth;

/// <summary>Hurls itself at the nearest tooth.</summary>
public sealed class BacteriaAttackBehaviour : BacteriaAttack
{
    [FromScene] public Drawable[] targets = [];

    protected override Vector3 Aim() => TargetsSelectHelper.SelectTarget(targets, _bacteriaTransform.Position);
}
