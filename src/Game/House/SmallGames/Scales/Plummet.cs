namespace Zuraverov.Subgames.Balance;

public sealed class Plummet : Component
{
    [FromScene] public int weight = 1;
}
