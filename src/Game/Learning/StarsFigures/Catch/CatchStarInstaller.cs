using Metagame.Audio;
using Quarn.Patterns.EventBus;
using RodIroze.Games.StarsFigures.Fly;
using RodIroze.Games.StarsFigures.Star;

namespace RodIroze.Games.StarsFigures;

public sealed class CatchStarInstaller : Installer
{
    [FromScene] private StarPathes _starPathes;
    [FromScene] private StarSpawner _starSpawner;
    [FromScene] private StarFactory _starFactory;
    [FromScene] private StarsTarget _starsTarget;
    [FromScene] private StarsCatch _starsCatch;
    [FromScene] private StarsCatchView _starsCatchView;
    [FromScene] private StarsProgress _starsProgress;
    [FromScene] private List<StarView> _starViews;
    [FromScene] private FlyPathes _flyPathes;
    [FromScene] private FlySpawner _flySpawner;
    [FromScene] private FlyFactory _flyFactory;
    [FromScene] private CatchStarTaskBuilderChooser _taskBuilderChooser;
    [FromScene] private CatchStarIntroScenario _introScenario;
    [FromScene] private AreaRaycaster _raycaster;
    [FromScene] private AudioMapService _audioMapService;

    public override void InstallBindings()
    {
        BindFields();
        Bind(new EventBus());
        Bind(new CatchStarTask());
        Bind(new StarViewFactory(_starViews));
    }
}
