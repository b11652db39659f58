namespace Utils.Movers.Core.LerpMove;

/// <summary>A solid body that follows a rotation by its spin.</summary>
public interface ILerpClientAgularVelocity : ILerpClientVelocity<Quaternion>;
