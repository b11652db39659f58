using CoreUtils.Core.States;
using QuarnFx.PlanarShadows;

namespace Zuraverov.Common.Characters;

/// <summary>Who sits, lies or dangles in the hand throws no shadow on the floor.</summary>
public sealed class ShadowForStates : Component
{
    [FromScene] public StateEventsListener stateEventsListener;
    [FromScene] public string[] states = [];

    /// <summary>Shadows only in these states; otherwise in all others.</summary>
    [FromScene] public bool enableShadows;

    /// <summary>The layer of the animator that counts.</summary>
    [FromScene] public string layer = "Base";
    [FromScene] public PlanarShadowCaster shadowCaster;

    protected override void OnCreated() => stateEventsListener.onStateEnter += (animator, args) =>
    {
        if (args.layerIndex == animator.Layer(layer))
            shadowCaster.SetEnabled(Array.Exists(states, args.stateInfo.Is) == enableShadows);
    };
}
