using Quarn.Core;
using Quarn.Core.Asyncs;
using Quarn.Patterns.EventBus;

namespace CreativeGames.Games.Stories;

/// <summary>One picture story from its first page to its last, which stays for a while.</summary>
public sealed class StoryScenario : StoryGameScenario
{
    [FromScene] private StoriesController _controller;
    [FromScene] private float _endSeconds = 2;

    public override void OnInit() => _controller.Open();

    public override async Promise<VoidType> RunScenario()
    {
        await _controller.PlayAsync();
        await Timeline.Delay(_endSeconds);
        return default;
    }
}

public sealed class StoryInstaller : Installer
{
    public override void InstallBindings() => Bind(new EventBus());
}
