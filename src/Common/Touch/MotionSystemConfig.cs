namespace Utils.Motions;

public class MotionSystemConfig
{
    /// <inheritdoc cref="MotionListenerInteractions.dragDropHoldTimeout"/>
    public float holdTimeout;
}
