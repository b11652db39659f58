namespace Utils;

public static class RayHelper
{
    public static Ray Lerp(Ray a, Ray b, float t) => Segment3.Lerp(new Segment3(a), new Segment3(b), t).ToRay();

    public static bool IsEqual(Ray a, Ray b, float e) => Segment3.IsEqual(new Segment3(a), new Segment3(b), e);
}
