using Velko.Asyncs;

namespace MiniGames.Games.Gingerbread;

/// <summary>The glaze of the tapped jug flows over the biscuit.</summary>
public sealed class ScenarioGingerbreadSelectGlaze : ScenarioGingerbreadPicker
{
    protected override void AwaitActivation(AsyncStateInfo state) => state.IsComplete = gingerbreadView == null || gingerbreadView.selectedGlaze != null;
}
