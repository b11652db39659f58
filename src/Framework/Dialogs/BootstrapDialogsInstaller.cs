using Quarn.Bootstrap.Dialogs.Common;
using Quarn.Bootstrap.Dialogs.Parental;
using Quarn.Core.CrossPromo;

namespace Quarn.Bootstrap.Dialogs;

/// <summary>Offers dialogs to the whole program. They stand under one root, the newest on top.</summary>
public sealed class BootstrapDialogsInstaller : Installer
{
    private static readonly string[] s_needed = [nameof(MessageDialog), nameof(ParentalDialog), nameof(CrossPromoOfferDialog), nameof(CrossPromoAppsDialog)];

    [FromScene] private BootstrapBlurConfig _blurConfig = new();
    [FromScene] private DialogBlackoutView _firstBlackoutTemplate;
    [FromScene] private DialogBlackoutView _blackoutTemplate;
    [FromScene] private DialogLoadingView _loadingTemplate;
    [FromScene] private SceneObject _dialogsTransform;
    [FromScene] private SceneObject[] _dialogsTemplates = [];
    [FromScene] private DialogSoundsContainer _dialogSoundsContainer;
    [FromScene] private Speaker _speaker;

    public override void InstallBindings()
    {
        if (s_needed.Except(_dialogsTemplates.Select(dialog => dialog.Name)).FirstOrDefault() is { } missing)
            throw new InvalidOperationException($"There is no template of the dialog '{missing}'");
        Bind(new BootstrapCaptureScreen(_blurConfig));
        Bind<IFirstBlackoutFactory, BlackoutFactory>(_firstBlackoutTemplate, _dialogsTransform);
        Bind<IBlackoutFactory, BlackoutFactory>(_blackoutTemplate, _dialogsTransform);
        Bind<ILoadingFactory, LoadingFactory>(_loadingTemplate, _dialogsTransform);
        Bind<IDialogsAssetProvider, ExplicitDialogsAssetProvider>((object)_dialogsTemplates);
        Bind<IDialogsFactory, DialogsFactory>(_dialogsTransform);
        Bind<IDialogsService, DialogsService>(_dialogSoundsContainer, _speaker);
        Bind<IBootstrapDialogService, BootstrapDialogService>();
    }
}
