namespace Utils.Movers.Core.LerpMove;

public class LerpFunctionSegment3 : ILerpFunction<Segment3>
{
    public static readonly LerpFunctionSegment3 instance = new();

    public Segment3 Lerp(Segment3 a, Segment3 b, float t) => Segment3.Lerp(a, b, t);

    public bool IsEqual(Segment3 a, Segment3 b, float e) => Segment3.IsEqual(a, b, e);
}
