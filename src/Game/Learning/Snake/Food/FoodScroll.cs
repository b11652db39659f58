using Quarn.Fx.Sprites;

namespace RodIroze.Games.Snake;

public sealed class FoodScroll : BackgroundScrollOffset<FoodScrollItem>;
