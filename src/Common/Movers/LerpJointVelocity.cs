using Utils.Movers.Core.LerpMove.Internal;

namespace Utils.Movers.Core.LerpMove;

public class LerpJointVelocity(LerpEntryVelocity entry) : LerpJointVelocity<Vector3>(entry);
