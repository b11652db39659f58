namespace MiniGames.Core;

public enum GameScenarioTransitionType { None, Fade }
