namespace CoreUtils.Stupid;

/// <summary>Always faces the camera.</summary>
public class BillboardSprite : Component
{
    /// <summary>None: the main camera.</summary>
    [FromScene] public Camera? worldCamera;

    protected override void OnCreated() => worldCamera ??= Camera.Main;

    protected override void OnFrame()
    {
        if (worldCamera != null)
            Object.Rotation = Calc.Look(worldCamera.Object.Position - Object.Position, Vector3.UnitY);
    }
}
