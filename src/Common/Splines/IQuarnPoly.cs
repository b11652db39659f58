namespace QuarnGeometry.Core;

/// <summary>Points joined by straight lines, the last with the first in a loop.</summary>
public interface IQuarnPoly
{
    Vector3 this[int i] { get; }

    bool loop { get; }

    int count { get; }
}
