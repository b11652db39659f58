namespace Quarn.Core;

public static class GraphicsExtension
{
    public static void SetAlpha(this IColored it, float a) => it.Color = it.Color.With(a);
}
