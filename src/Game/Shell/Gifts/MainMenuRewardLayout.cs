using Quarn.Controls;

namespace GamesStartScene.Reward;

/// <summary>Places for so many things from one gift.</summary>
public sealed class MainMenuRewardLayout : Component
{
    [FromScene] private Control _control;
    private List<MainMenuRewardPreview>? _previews;

    public IReadOnlyList<MainMenuRewardPreview> Previews => _previews ??= Object.FindAll<MainMenuRewardPreview>(inactive: true);

    public void SetVisible(bool value) => _control.Visible = value;

    public void SetSprites(IReadOnlyList<Sprite> sprites)
    {
        for (int i = 0; i < Previews.Count; i++)
            Previews[i].SetSprite(i < sprites.Count ? sprites[i] : null);
    }
}
