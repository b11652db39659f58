using QuarnUser;

namespace Metagame;

public class StatisticsModel : UserModel
{
    public int finishedGameCount;
}
