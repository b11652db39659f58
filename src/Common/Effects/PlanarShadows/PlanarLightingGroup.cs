using Utils.Motions;

namespace QuarnFx.PlanarShadows;

/// <summary>Floors and lamps of one room: what stands in its box at the start is lit by them alone.</summary>
public sealed class PlanarLightingGroup : Component, IBoundsContainer
{
    internal readonly LightingGroupInternal lightingGroupInternal = new();

    [FromScene] public PlanarLightingSpot[] spots = [];
    [FromScene] public PlanarLightingPlane[] planes = [];
    [FromScene] public Bounds bounds;

    public Bounds boundsContainerValue
    {
        get => bounds;
        set => bounds = value;
    }

    public void Init() => lightingGroupInternal.Init(planes, spots);

    public bool Contains(Vector3 position) => bounds.Contains(position);
}
