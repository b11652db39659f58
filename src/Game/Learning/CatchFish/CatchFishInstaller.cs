using Metagame.Audio;
using Quarn.Patterns.EventBus;

namespace RodIroze.Games.CatchFish;

public sealed class CatchFishInstaller : Installer
{
    [FromScene] private CatchFishPathes _fishPathes;
    [FromScene] private CatchFishSpawner _fishSpawner;
    [FromScene] private CatchFishFactory _fishFactory;
    [FromScene] private CatchFishesTarget _fishesTarget;
    [FromScene] private FishBucket _fishesCatch;
    [FromScene] private CatchFishProgress _progress;
    [FromScene] private List<CatchFishView> _fishViewPrototypes;
    [FromScene] private BigFish _bigFish;
    [FromScene] private CatchFishTaskBuilderChoser _taskBuilderChooser;
    [FromScene] private AreaRaycaster _raycaster;
    [FromScene] private AudioMapService _audioMapService;
    [FromScene] private AudioSeaFxService _audioSeaFxService;

    public override void InstallBindings()
    {
        BindFields();
        Bind(new EventBus());
        Bind(new CatchFishTask());
        Bind(new CatchFishViewFactory(_fishViewPrototypes));
    }
}
