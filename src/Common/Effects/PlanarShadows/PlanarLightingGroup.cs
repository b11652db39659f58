using Utils.Motions;

namespace QuarnFx.PlanarShadows;

/// <summary>Floors and lamps of one room: what stands in its box at the start is lit by them alone.</summary>
public sealed class PlanarLightingGroup : Component, IBoundsContainer
{
    [FromScene] public PlanarLightingSpot[] spots = [];
    [FromScene] public PlanarLightingPlane[] planes = [];
    [FromScene] public Bounds bounds;

    public Bounds boundsContainerValue
    {
        get => bounds;
        set => bounds = value;
    }

    internal LightingGroupInternal lightingGroupInternal { get; private set; }

    public void Inject(PlanarLightingConfig config) => lightingGroupInternal = new LightingGroupInternal(config);

    public void Init() => lightingGroupInternal.Init(planes, spots);

    public bool Contains(Vector3 position) => bounds.Contains(position);
}
