using MetaGame;
using Metagame.Audio;
using Quarn.Controls.Layout;
using Quarn.Core.Asyncs;
using Quarn.Patterns.EventBus;

namespace CreativeGames.Games.Stories;

/// <summary>All stories, two above each other, in a strip to scroll through.</summary>
public sealed class StoriesScenario : ChooseStoryScenario
{
    private readonly PromiseCompletionSource<ChooseStoryResult?> _completion = new();
    [FromScene] private StoriesUserSave _userSave;
    [FromScene] private StoryConfig _config;
    [FromScene] private Story _storyInstance;
    [FromScene] private LayoutRect _layoutRect;
    [FromScene] private LayoutSystem _layoutSystem;
    [FromScene] private LayoutScroll _layoutScroll;
    [FromScene] private VoiceLine _invitation;
    /// <summary>Where the first one stands when there are many, and how far it is to the next column and line. A few stand in the middle.</summary>
    [FromScene] private Vector2 _spawnPlace = new(285, 218);
    [FromScene] private Vector2 _spawnRange = new(450, 288);
    [Inject] private MetaGameData _metaGameData;

    public override void OnInit()
    {
        _userSave.Load();
        var stories = _metaGameData.StoriesData;
        float width = (stories.Length - 1) / 2 * _spawnRange.X, left = MathF.Max(_spawnPlace.X, (_layoutRect.Size.X - width) / 2);
        _layoutRect.Size = _layoutRect.Size with { X = 2 * left + width };
        for (int i = 0; i < stories.Length; i++)
        {
            var story = SceneObject.Copy(_storyInstance, _layoutRect.Object);
            // The lower line may be shorter by one. Then its stories stand between those above.
            float shift = i % 2 * (stories.Length % 2) * _spawnRange.X / 2;
            story.Object.Name = stories[i].Id;
            story.Object.Get<LayoutRect>()!.AlignPosition = new Vector3(left + i / 2 * _spawnRange.X + shift, _spawnPlace.Y - i % 2 * _spawnRange.Y, 0);
            story.Init(stories[i], i < _config.Previews.Count ? _config.Previews[i] : null);
            story.Click += StoryOnClick;
        }
        _layoutSystem.RebuildScene();
        _layoutScroll.ScrollPosition = _userSave.userData.menuScrollPosition;
    }

    public override async Promise<ChooseStoryResult?> RunScenario()
    {
        _invitation.Say();
        return await _completion.promise;
    }

    private void StoryOnClick(Story story)
    {
        if (_completion.promise.IsCompleted)
            return;
        _userSave.userData.menuScrollPosition = _layoutScroll.ScrollPosition;
        _userSave.Save();
        _completion.SetResult(new ChooseStoryResult(story.Settings.Scenes ?? "", story.Settings.Music ?? ""));
    }
}

/// <summary>The covers, in the order of the table of stories.</summary>
public sealed class StoryConfig : Asset
{
    [FromScene] private List<Sprite> _previews = [];

    public IReadOnlyList<Sprite> Previews => _previews;
}

public sealed class StoriesInstaller : Installer
{
    public override void InstallBindings() => Bind(new EventBus());
}
