using Zuraverov.Bathroom.Puddles;
using Zuraverov.Things;

namespace Zuraverov.Bathroom;

/// <summary>Wipes puddles away.</summary>
public sealed class Mop : Tool<PuddlesSpawnerItem>
{
    protected override bool Suits(PuddlesSpawnerItem other) => other.isPuddleActive;

    protected override void Work(PuddlesSpawnerItem other) => other.Deactivate();
}
