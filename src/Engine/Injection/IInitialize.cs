namespace Engine;

/// <summary>Whoever has it is made and called once, when all installers have run and everything is injected.</summary>
public interface IInitialize
{
    void Initialize();
}
