namespace CoreUtils.Core.Triggers;

public class TriggerFilterCollider : TriggerFilter
{
    [FromScene] public SceneObject[] colliders = [];

    public override bool Filter(Component other) => colliders.Contains(other.Object);
}
