namespace Engine;

/// <summary>For components of the first scene: its objects are built, and nothing that outlives scenes is there yet.</summary>
public interface IBeforeProgram
{
    void BeforeProgram();
}
