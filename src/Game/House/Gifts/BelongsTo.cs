namespace Zuraverov.Config;

/// <summary>A seat, a hook or a table top of something that is won. It comes with it, and until then takes nothing.</summary>
public sealed class BelongsTo : Component
{
    /// <summary>The name of the thing, which may hang in another room by now.</summary>
    [FromScene] public string thing = "";
}
