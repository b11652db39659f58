using QuarnUser;

namespace Metagame;

public class StatisticsUserObject : LocalUserModel<StatisticsModel>;
