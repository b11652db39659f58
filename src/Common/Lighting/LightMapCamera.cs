namespace Utils.Shadows.ShadowMaps;

/// <summary>Shows all that its camera sees in the light of two lamps that cast shadows.</summary>
[Needs(typeof(Camera))]
public sealed class LightMapCamera : Component
{
    [FromScene] public ShadowMapCamera shadowMap0;
    [FromScene] public ShadowMapCamera shadowMap1;
    [FromScene] public string replacementShader = "light-map";

    /// <summary>So far the light reaches into things, or they would shade themselves: where it falls straight onto them, and where it only grazes them.</summary>
    [FromScene] public float minBias = 0.1f, maxBias = 0.2f;
    private Camera _camera;

    protected override void OnCreated() => _camera = Object.Get<Camera>()!;

    protected override void OnEnabled() => _camera.Shader = replacementShader;

    protected override void OnDisabled() => _camera.Shader = null;

    protected override void OnLateFrame()
    {
        shadowMap0.Tell("0");
        shadowMap1.Tell("1");
        Drawing.Set("_MinBias", minBias);
        Drawing.Set("_MaxBias", maxBias);
    }
}
