namespace Utils.Movers.Core.LerpMove;

public class LerpConfig
{
    /// <summary>The share of the way per second.</summary>
    public float k = 10;

    /// <summary>What is nearer than this counts as there.</summary>
    public float eps = 0.001f;

    public LerpConfig Clone() => (LerpConfig)MemberwiseClone();
}
