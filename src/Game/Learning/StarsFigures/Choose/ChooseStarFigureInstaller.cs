using Quarn.Patterns.EventBus;
using RodIroze.Games.StarsFigures.Figures;
using RodIroze.Games.StarsFigures.Fly;
using RodIroze.Games.StarsFigures.Star;

namespace RodIroze.Games.StarsFigures;

public sealed class ChooseStarFigureInstaller : Installer
{
    [FromScene] private FlyPathes _flyPathes;
    [FromScene] private FlyFactory _flyFactory;
    [FromScene] private FlySpawner _flySpawner;
    [FromScene] private DrawStarsFigureTitle _figureTitle;
    [FromScene] private ChooseStarsFigureSpawner _figureSpawner;
    [FromScene] private ChooseStarsFigureFactory _figureFactory;
    [FromScene] private List<StarView> _starViews;
    [FromScene] private AreaRaycaster _raycaster;

    public override void InstallBindings()
    {
        BindFields();
        Bind(new EventBus());
        Bind(new StarViewFactory(_starViews));
    }
}
