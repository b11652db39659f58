namespace Quarn.Core.CrossPromo;

/// <summary>The page on show and the one after it, side by side, over a blurred copy of themselves.</summary>
public sealed class CrossPromoPagesView : Component
{
    [FromScene] private SceneObject _placeholder;
    [FromScene] private CrossPromoImage _currentPage;
    [FromScene] private CrossPromoImage _nextPage;
    [FromScene] private SceneObject _nextBackground;
    // Between two pages.
    [FromScene] private float _travel = 2342;

    public void Show(CrossPromoOfferModel model)
    {
        _currentPage.SetApp(model.Apps[model.GetMinIndex()]);
        _nextPage.SetApp(model.Apps[model.GetMaxIndex()]);
        _placeholder.LocalPosition = _placeholder.LocalPosition with { X = -_travel * model.GetIndexAmount() };
        _nextBackground.Opacity = model.GetIndexAmount();
    }
}
