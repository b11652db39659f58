using Utils.Movers.Core.LerpMove.Internal;

namespace Utils.Movers.Core.LerpMove;

public class LerpJointAgularVelocity(LerpEntryAgularVelocity entry) : LerpJointVelocity<Quaternion>(entry);
