using Utils.Motions.Core;

namespace Utils.Motions;

public class MotionRaycasterConfig
{
    internal const Layer Touchable = Layer.Room | Layer.Characters | Layer.Dynamic | Layer.Static;

    public float maxRaycastDistance = 100;

    /// <summary>One must allow a thing; without any all are allowed.</summary>
    public List<MotionEntriesFilterBase> filters = [];
    public Layer layersFilter = Touchable;
}
