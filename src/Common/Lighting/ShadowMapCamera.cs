using Utils.Lighting;

namespace Utils.Shadows.ShadowMaps;

/// <summary>A lamp that casts shadows: it draws how far its light goes, and tells all shaders. What is drawn with the material `shadowed` shows them.</summary>
[Needs(typeof(Camera))]
public sealed class ShadowMapCamera : Component
{
    [FromScene] public string replacementShader = "shadow-map";
    [FromScene] public ShadowMapQuality quality = ShadowMapQuality.Quality1024;
    [FromScene] public string shadowMapName = "_ShadowMap";
    [FromScene] public string shadowMatrixName = "_ShadowMatrix";
    [FromScene] public string lightPositionName = "_LightPosition";
    [FromScene] public string lightDirectionName = "_LightDirection";
    [FromScene] public string nearName = "_Near";
    [FromScene] public string farName = "_Far";
    private Camera _camera;

    protected override void OnCreated()
    {
        _camera = Object.Get<Camera>()!;
        _camera.Target = new Texture((int)quality, (int)quality, PixelKind.Target) { Smooth = false };
        _camera.Background = Color.White;
        // Drawn from here, with another shader.
        _camera.Enabled = false;
    }

    /// <summary>Tells all shaders how far its light goes.</summary>
    /// <param name="lamp">Behind the values' names, for shaders that know several lamps.</param>
    public void Tell(string lamp = "")
    {
        Drawing.Set(shadowMatrixName + lamp, _camera.ToClip * Matrix4x4.CreateScale(0.5f, 0.5f, 1) * Matrix4x4.CreateTranslation(0.5f, 0.5f, 0));
        Drawing.Set(lightPositionName + lamp, new Vector4(Object.Position, 0));
        Drawing.Set(lightDirectionName + lamp, new Vector4(Object.Forward, 0));
        Drawing.Set(nearName + lamp, _camera.Near);
        Drawing.Set(farName + lamp, _camera.Far);
        Drawing.Set(shadowMapName + lamp, _camera.Target);
    }

    protected override void OnLateFrame()
    {
        Tell();
        _camera.Draw(replacementShader);
    }

    // Without a far end there is no shadow.
    protected override void OnDestroyed() => Drawing.Set(farName, 0);
}
