namespace Engine;

/// <summary>A movement on top of whatever else moves the object. Two at once add up, and each ends where it began.</summary>
internal sealed class Offset(SceneObject it, Pose what, Func<float, Vector3> at)
{
    private Vector3 _last;

    public void Show(float t)
    {
        var now = at(t);
        if (what == Pose.Position)
            it.LocalPosition += now - _last;
        else if (what == Pose.Scale)
            it.LocalScale += now - _last;
        else
            it.LocalRotation *= Quaternion.Inverse(Calc.FromAngles(_last)) * Calc.FromAngles(now);
        _last = now;
    }
}
