namespace RodIroze.Games.Hide;

public readonly record struct FireflyClickBusEvent(bool IsCorrect, FireflyClick ClickPart);
