namespace MiniGames.Games.Gingerbread;

/// <summary>A jug of glaze.</summary>
public sealed class UIToggleGlaze : Component
{
    [FromScene] public Gingerbread gingerbread;
    [FromScene] public GradientMapModel model;
    [FromScene] private Toggle _toggle;

    protected override void OnCreated()
    {
        _toggle.Changed += ValueChanged;
        if (Object.Get<UIGradientImage>() is { } image)
            image.SetGradient(model);
    }

    private void ValueChanged(bool value)
    {
        if (value && gingerbread.GetView<GingerbreadView>() is { } view)
            view.ApplyGlaze(model);
    }
}
