namespace Zuraverov.Childroom.SubGames.SubGameRailway;

/// <summary>Runs on rails.</summary>
public sealed class RailwayPathAnimator : Component
{
    private float _amount = float.NaN;

    [FromScene] public float offset;
    [FromScene] public RailwayPath path;

    protected override void OnFrame()
    {
        if (path.amount == _amount)
            return;
        _amount = path.amount;
        path.UpdateAnimator(this);
    }
}
