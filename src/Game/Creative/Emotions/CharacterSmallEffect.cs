using Quarn.Core.Asyncs;

namespace CreativeGames.Games.Emotions;

/// <summary>A burst of joy that goes by itself.</summary>
public sealed class CharacterSmallEffect : Component
{
    [FromScene] private float _lifetime = 1.5f;

    protected override void OnStarted() => this.Promise(GoAsync);

    private async Promise GoAsync()
    {
        await Timeline.Delay(_lifetime);
        Object.Destroy();
    }
}
