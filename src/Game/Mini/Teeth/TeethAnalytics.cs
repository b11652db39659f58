using Utils.Analytics;

namespace MiniGames.Games.Teeth;

/// <summary>Reports how far the child has come, also when it leaves.</summary>
public sealed class TeethAnalytics : Component
{
    [Inject] private TivvleAnalytics _tivvleAnalytics;
    private TeethGameState _state;

    public void SetTeethState(TeethGameState state)
    {
        _state = state;
        _tivvleAnalytics.ReportTeethState(state.ToString());
    }

    public void ReportQuit() => _tivvleAnalytics.ReportTeethQuit(_state.ToString());
}
