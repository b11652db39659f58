namespace MiniGames.Games.Gingerbread;

/// <summary>The biscuit sparkles under new glaze.</summary>
public sealed class UIToggleGlazeFx : Component
{
    private bool _value;

    [FromScene] public Particles particles;
    [FromScene] public Gingerbread gingerbread;
    [FromScene] private Toggle _toggle;

    protected override void OnCreated() => _toggle.Changed += _ => Play();

    private void Play()
    {
        if (_toggle.On == _value)
            return;
        _value = _toggle.On;
        if (_value && gingerbread.GetView() != null)
            particles.Play();
    }
}
