namespace Zuraverov.Common.SubGames;

/// <summary>For developers: put onto a thing, it writes into the log when that is switched on and off.</summary>
public sealed class TestUpdate : Component
{
    protected override void OnEnabled() => Log.Info(nameof(OnEnabled), this);

    protected override void OnDisabled() => Log.Info(nameof(OnDisabled), this);
}
