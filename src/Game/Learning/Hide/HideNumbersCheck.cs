namespace RodIroze.Games.Hide;

public sealed class HideNumbersCheck : HideLettersCheck;
