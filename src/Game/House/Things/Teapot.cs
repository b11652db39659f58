using Zuraverov.Common;
using Zuraverov.Things;

namespace Zuraverov.Guestroom;

/// <summary>Fills empty cups over which it is held.</summary>
public sealed class Teapot : Tool<Cup>
{
    protected override bool Suits(Cup other) => !other.isFull;

    protected override void Work(Cup other) => other.Fill();
}
