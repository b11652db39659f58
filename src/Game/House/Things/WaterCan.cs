using Zuraverov.Things;

namespace Zuraverov.Bathroom;

/// <summary>Waters the flower.</summary>
public sealed class WaterCan : Tool<Flower>
{
    protected override void Work(Flower other) => other.Resurrected();
}
