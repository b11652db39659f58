using MetaGame;
using Metagame.Audio;
using Quarn.Audio;
using Quarn.Controls.Layout;
using Quarn.Core.Asyncs;

namespace CreativeGames;

/// <summary>What the child has made stands in a long row, and it chooses one to go on with.</summary>
public abstract class ChooseFromRowScenario<T> : ChooseCreativeGameScenario where T : Component
{
    private readonly PromiseCompletionSource<ChooseCreativeGameResult?> _completion = new();
    [FromScene] private LayoutScroll _layoutScroll;
    [FromScene] private ChooseCreativeGameTutorial _tutorial;
    [FromScene] private VoiceLine _invitation;
    [FromScene] private Sound _chooseSound;
    [Inject] private QuarnAudio _quarnAudio;

    /// <summary>Shows what was saved, and tells where the row stood then.</summary>
    protected abstract float Load();

    /// <summary>Remembers the choice for the next scene. Returns its number.</summary>
    protected abstract int Save(T chosen, float scrollPosition);

    public override void OnInit() => _layoutScroll.ScrollPosition = Load();

    public override async Promise<ChooseCreativeGameResult?> RunScenario()
    {
        _invitation.Say();
        _tutorial.RunTutorial();
        return await _completion.promise;
    }

    protected void Choose(T chosen)
    {
        if (_completion.promise.IsCompleted)
            return;
        _tutorial.StopTutorial();
        _quarnAudio.PlayFx(_chooseSound);
        _completion.SetResult(new ChooseCreativeGameResult($"{Save(chosen, _layoutScroll.ScrollPosition)}"));
    }
}
