using Quarn.Bootstrap.Dialogs;
using Quarn.Bootstrap.Dialogs.Common;
using Quarn.Core.App;
using Quarn.Core.Asyncs;

namespace Quarn.Core.CrossPromo;

/// <summary>All our other programs as tiles. A tap opens the program's page, and the list stays.</summary>
public sealed class CrossPromoAppsDialog : Component, IDialogResult<VoidType>, IDialogEntered<string[]>
{
    private readonly PromiseCompletionSource<VoidType> _completion = new();
    [FromScene] private DialogButton _closeButton;
    [FromScene] private CrossPromoAppTile _tile;
    [FromScene] private Frame _tiles;
    [FromScene] private Vector2 _step = new(440, 350);
    [FromScene] private int _columns = 3;
    [FromScene] private int _rows = 2;
    [Inject] private CrossPromoOpenUrl _openUrl;
    [Inject] private BuildInfo _buildInfo;

    public void Entered(string[] apps)
    {
        // More of them become smaller, so that all have room.
        int columns = _columns;
        while (columns * (columns * _rows / _columns) < apps.Length)
            columns++;
        float size = (float)_columns / columns;
        // Rows of the same length.
        int rows = Math.Max(1, (apps.Length + columns - 1) / columns);
        columns = (apps.Length + rows - 1) / rows;
        // The title wants the width of two.
        _tiles.Size = new Vector2(Math.Max(2, columns), rows) * _step * size;
        for (int i = 0; i < apps.Length; i++)
        {
            int row = i / columns, inRow = Math.Min(columns, apps.Length - row * columns);
            var tile = SceneObject.Copy(_tile, _tiles.Object);
            tile.Object.LocalScale = new Vector3(size);
            tile.Object.LocalPosition = new Vector3((i % columns - (inRow - 1) / 2f) * _step.X, ((rows - 1) / 2f - row) * _step.Y, 0) * size;
            tile.SetApp(apps[i]);
            string app = apps[i];
            tile.Click += () => Object.Promise(TileOnClick, app);
        }
    }

    public Promise<VoidType> WaitResult() => _completion.promise;

    public void Cancel()
    {
        if (!_completion.promise.IsCompleted)
            _completion.SetResult(default);
    }

    protected override void OnCreated() => _closeButton.Click += Cancel;

    private async Promise TileOnClick(string app)
    {
        CrossPromoAnalytics.ReportOpenUrl(_buildInfo.BuildStore, IconMode.Apps, app);
        await _openUrl.OpenUrl(app);
    }
}
