using System.Globalization;
using Quarn.Controls.Layout;

namespace Bench;

/// <summary>A menu of 200 cards that glides: the whole frame's own work, in a process whose drawing context draws nothing.</summary>
internal static class ScrollingTiles
{
    /// <summary>The argument of the measuring process.</summary>
    public const string Argument = "scroll";
    private const int Tiles = 200, Distance = 410, Counted = 400;

    public static void Add(Table table)
    {
        table.Add($"{Tiles} tiles that glide, ms a frame", Child.Run(drawsNothing: true, display: null, Argument));
    }

    /// <summary>In the measuring process.</summary>
    public static void Measure()
    {
        using var host = Host.Start("InterfaceExample", window: false, Directory.CreateTempSubdirectory().FullName);
        Robot.Until(() => Scenes.Active == "InterfaceExample");
        var scroll = Scenes.Find<LayoutScroll>()!;
        var cards = scroll.Object.Children[0];
        for (int i = cards.Children.Count; i < Tiles; i++)
            SceneObject.Copy(Assets.Get<SceneObject>("Card")!, cards).Get<LayoutRect>()!.AlignPosition = new Vector3(260 + i * Distance, 60, 0);
        cards.Get<LayoutRect>()!.Size = new Vector2(260 * 2 + (Tiles - 1) * Distance, 600);
        scroll.Object.FindUp<LayoutSystem>()!.RebuildScene();
        Members.Of(typeof(LayoutScroll))["velocityDamping"].Set(scroll, 1000f);

        // A flick, and then it glides by itself.
        Robot.Press("Socks");
        Robot.MoveTo("Ask");
        Robot.Lift();

        var times = new FrameTimes();
        while (times.WantsMore)
        {
            StayOnTheWay();
            times.Begin();
            host.Frame();
            times.End();
        }
        // By now the start is over, whose pictures arrive one by one.
        StayOnTheWay();
        float from = scroll.ScrollPosition;
        long before = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < Counted; i++)
            host.Frame();
        long bytes = (GC.GetAllocatedBytesForCurrentThread() - before) / Counted;
        if (scroll.ScrollPosition == from)
            throw new InvalidOperationException("The tiles stood still");
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{times.Median:0.000}, {bytes} bytes"));

        // Thousands of frames pass here in a second, and the glide would end.
        void StayOnTheWay()
        {
            if (scroll.ScrollPosition < -Tiles * Distance / 2)
                scroll.ScrollPosition = -Distance;
        }
    }
}
