namespace Quarn.Fx.Sprites;

/// <summary>A piece of scenery that changes each time it comes round.</summary>
public interface IScrollReset
{
    void ScrollInit();

    void ScrollReset();
}
