using Utils.PointersEvents;
using Velko.Asyncs;

namespace Utils.Movers.Core.CameraMove;

public delegate void ScrollerEvent(Scroller sender, ScrollerEventArgs e);

public class ScrollerEventArgs;

/// <summary>Takes a view from page to page: one for each swipe.</summary>
public class Scroller(IMoverClient client) : DragMoverBase(client)
{
    private readonly ScrollerEventArgs _scrollerEventArgs = new();

    /// <summary>Another page lies under the client.</summary>
    public event ScrollerEvent? onPageChanged;

    public ScrollerConfig config { get; set; } = new();

    /// <summary>-1 before the first update.</summary>
    public int actualPage { get; private set; } = -1;

    protected override DragConfig dragConfig => config;

    protected override bool MovesOnHandle => config.moveOnHandle;

    public override void Listen(PointerEvent e, PointerEventsFilter filter)
    {
        if (!enabled || isFlying || config.mode != MoverMode.Motions)
            return;
        float cursor = client.getCursor(e);
        switch (e.type)
        {
            case PointerEventType.Start:
                filter.Listen(e.pointer);
                DragStart(cursor);
                break;
            case PointerEventType.Move:
                DragMove(cursor);
                if (_handled)
                    filter.Handle(e.pointer);
                break;
            case PointerEventType.Finish:
                if (DragFinish(cursor))
                    TurnPage();
                filter.Clear();
                break;
            case PointerEventType.Cancel:
                Cancel();
                filter.Clear();
                break;
        }
    }

    public override void UpdateItem(float dt, PointerEventsFilter filter)
    {
        if (!enabled || isFlying)
            return;
        Ease(dt);
        if (FindPage(client.clientPosition) != actualPage)
            InitPageAndReportIt();
    }

    /// <summary>Back to the page, also when the drag began on the way to it.</summary>
    public override void Cancel()
    {
        base.Cancel();
        SnapToPage(true);
    }

    public void SetPage(int page, bool animate) => GoTo(config.pages[page], animate);

    public void SnapToPage(bool animate)
    {
        if (config.pages.Length > 0)
            SetPage(FindPage(_targetClientPosition), animate);
    }

    /// <summary>-1 without pages.</summary>
    public int FindPage(float value) => Nearest(config.pages, value);

    /// <summary>By the middle of the pages.</summary>
    public int FindPageHeightNormalized(float value) => FindPage(value - config.pageHeight / 2);

    public AsyncState MoveToPage(int page, float duration) => MoveClient(config.pages[page], duration);

    public void InitPageAndReportIt()
    {
        actualPage = FindPage(client.clientPosition);
        onPageChanged?.Invoke(this, _scrollerEventArgs);
    }

    private void TurnPage()
    {
        if (config.pages.Length == 0)
            return;
        float way = _targetClientPosition - _startClientPosition;
        int page = FindPage(_startClientPosition);
        if (MathF.Abs(way) > config.scrollDistance)
            page = Math.Clamp(page + MathF.Sign(way), 0, config.pages.Length - 1);
        SetPage(page, true);
    }

    private void GoTo(float value, bool animate)
    {
        _startClientPosition = _targetClientPosition = value;
        if (!animate)
            client.clientPosition = value;
    }
}
