namespace Quarn.Core;

/// <summary>Plays the particles at or below it while the dialog around them is seen.</summary>
public class ParticlesTriggerByCanvas : Component
{
    [FromScene] private float _alphaCutOff = 0.5f;
    // Fades the particles with the dialog instead of ending them half-way.
    [FromScene] private bool _blendMaterial;
    private Particles? _particleSystem;
    private List<Canvas> _parentCanvases = [];
    private bool _areParticlesEnabled;

    protected override void OnCreated()
    {
        _particleSystem = Object.Find<Particles>();
        _parentCanvases = Object.FindAllUp<Canvas>();
    }

    protected override void OnLateFrame() => SetParticles(_parentCanvases.TrueForAll(static canvas => canvas.Enabled) && (_blendMaterial || IsShown()));

    protected override void OnDisabled() => SetParticles(false);

    private bool IsShown()
    {
        for (var it = Object; it != null; it = it.Parent)
            if (it.Opacity <= _alphaCutOff)
                return false;
        return true;
    }

    private void SetParticles(bool value)
    {
        if (_particleSystem == null || value == _areParticlesEnabled)
            return;
        _areParticlesEnabled = value;
        if (value)
            _particleSystem.Play();
        else
            _particleSystem.Stop(clear: true);
    }
}
