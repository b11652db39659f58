using Quarn.Core.Asyncs;

namespace Utils.Streaming;

/// <summary>For screens with very many pictures: those in view are loaded, a few in each frame, and those out of view are let go.</summary>
public sealed class StreamingUIImagesManager : Component
{
    [FromScene] private int _frustumChecksPerFrame = 20;
    [FromScene] private int _loadsPerFrame = 4;
    [FromScene] private StreamingBundleConfig _bundleConfig;
    [FromScene] private string _cameraTag = "UICamera";
    private readonly List<StreamingUIImage> _loadList = [], _unloadList = [];
    private StreamingUIImage[] _images = [];
    private Camera _camera;

    protected override void OnCreated()
    {
        _camera = Scenes.Tagged<Camera>(_cameraTag)!;
        _images = [.. Object.FindAll<StreamingUIImage>(inactive: true)];
        foreach (var image in _images)
            image.ManualAwake();
    }

    protected override void OnEnabled() => Object.Promise(LoadingThread);

    protected override void OnDisabled()
    {
        Object.CancelAllPromises();
        foreach (var image in _images)
            image.status = StreamingStatus.None;
    }

    protected override void OnDestroyed() => _bundleConfig.UnloadAll();

    private async Promise LoadingThread()
    {
        while (true)
        {
            _loadList.Clear();
            _unloadList.Clear();
            for (int i = 0; i < _images.Length; i++)
            {
                var image = _images[i];
                bool isVisible = image.IsVisible(_camera);
                if (isVisible && image.status == StreamingStatus.None)
                    _loadList.Add(image);
                else if (!isVisible && image.status == StreamingStatus.Loaded)
                    _unloadList.Add(image);
                if ((i + 1) % _frustumChecksPerFrame == 0)
                    await Promise.Yield();
            }
            _unloadList.ForEach(UnloadImage);
            for (int i = 0; i < _loadList.Count; i++)
            {
                await LoadingImage(_loadList[i]);
                if ((i + 1) % _loadsPerFrame == 0)
                    await Promise.Yield();
            }
            await Promise.Yield();
        }
    }

    private async Promise LoadingImage(StreamingUIImage image)
    {
        image.status = StreamingStatus.Loading;
        var sprite = await _bundleConfig.Load(image.fileName);
        if (sprite == null)
            Log.Warning($"{image.fileName} is null !!!", image);
        image.SetImage(sprite);
        image.status = StreamingStatus.Loaded;
    }

    private void UnloadImage(StreamingUIImage image)
    {
        _bundleConfig.Unload(image.fileName);
        image.status = StreamingStatus.None;
        image.SetOriginImage();
    }
}
