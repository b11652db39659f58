namespace Utils.Movers.Core.LerpMove;

/// <summary>A solid body that follows by its speed, so that it still bumps into things.</summary>
public interface ILerpClientVelocity : ILerpClientVelocity<Vector3>;
