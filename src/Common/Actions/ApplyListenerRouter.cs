namespace CoreUtils.Core;

public class ApplyListenerRouter : ApplyAction
{
    [FromScene] public ApplyAction[] routes = [];

    public override void Apply()
    {
        foreach (var route in routes)
            route.Apply();
    }
}
