namespace Quarn.Bootstrap;

/// <summary>The object on which services run flows that live as long as the program.</summary>
public interface IPromiseInvokerService
{
    SceneObject Invoker { get; }
}
