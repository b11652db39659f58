namespace Quarn.Game.LearnWrite;

/// <summary>Something along a spline that reaches from one amount of it to another: 0 is the spline's start, 1 its end.</summary>
public abstract class SplineMeshAmountBase : Component
{
    public abstract float StartAmount { get; set; }

    public abstract float FinishAmount { get; set; }
}
