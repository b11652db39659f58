using Quarn.Core.Asyncs;

/// <summary>Takes the letter that is dropped on it, lets the watcher cheer and gives the letter back, so that the game can go on.</summary>
public sealed class LetterGap : Component, IDropTarget
{
    [FromScene] private Character _watcher;
    [FromScene] private Speaker _speaker;
    [FromScene] private float _pauseSeconds = 1.5f;

    public void OnDrop(Pointer pointer)
    {
        if (LooseThing.InHand<LooseLetter>(pointer) is { } letter)
            TakeAsync(letter).Forget();
    }

    private async Promise TakeAsync(LooseLetter letter)
    {
        await letter.JumpAsync(Object.Position);
        _speaker.Play();
        await _watcher.CheerAsync();
        await Timeline.Delay(_pauseSeconds);
        await letter.GoHomeAsync();
    }
}
