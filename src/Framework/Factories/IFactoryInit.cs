namespace Quarn.Core;

/// <summary>A component that a factory makes: it hears its arguments right after its creation.</summary>
public interface IFactoryInit<TArgs>
{
    void Init(TArgs args);
}
