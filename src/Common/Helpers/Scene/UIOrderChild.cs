namespace CoreUtils.Stupid.UIOrder;

/// <summary>Its place among its neighbours: those with higher numbers lie over it.</summary>
public class UIOrderChild : Component
{
    [FromScene] public int order;

    public void SetIndex(int i) => Object.Index = i;
}
