using Velko.Transition;

namespace Velko.LoadSystem;

/// <summary>How one scene replaces another: behind which cover, and whether a picture shows how far it is.</summary>
public sealed class LoadingType : Asset
{
    [FromScene] private TransitionType _transitionType;
    [FromScene] private bool _withLoadingScreen;

    public TransitionType transitionType => _transitionType;

    public bool withLoadingScreen => _withLoadingScreen;
}
