namespace CoreUtils.Stupid;

/// <summary>Shows and hides objects by their names, at once or by growing and shrinking.</summary>
public class GoActivator : Component
{
    private SceneObject[] _gameObjects = [];

    /// <summary>None: the object itself. What is switched off there at the beginning stays so.</summary>
    [FromScene] public SceneObject? objectsRoot;
    [FromScene] public bool useScale;
    [FromScene] public Vector3 hideScale = Vector3.Zero, showScale = Vector3.One;

    /// <summary>Seconds.</summary>
    [FromScene] public float hideDuration = 0.2f, showDuration = 0.2f;

    public void Activate(string objectName) => SetObjectActive(objectName, true);

    public void Deactivate(string objectName) => SetObjectActive(objectName, false);

    public void SetObjectActive(string objectName, bool value)
    {
        foreach (var it in _gameObjects)
            if (it.Name != objectName)
                continue;
            else if (useScale)
                _ = Tween.Scale(it, value ? showScale : hideScale, value ? showDuration : hideDuration);
            else
                it.Active = value;
    }

    protected override void OnCreated() => _gameObjects = [.. ActiveBelow(objectsRoot ?? Object)];

    private static IEnumerable<SceneObject> ActiveBelow(SceneObject it) => it.Children.Where(child => child.Active).SelectMany(ActiveBelow).Prepend(it);
}
