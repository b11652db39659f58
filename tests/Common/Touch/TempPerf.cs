using System.Diagnostics;
using Utils.Motions;
using Utils.Motions.Core.DragDrop;
using Utils.Motions.Core.DragDrop.Snapping;

namespace Tests.Common.Touch;

public class TempPerf
{
    [Test]
    public void Resting()
    {
        using var play = Play.Scene("Playground");
        play.Wait(0.5f);
        var toys = Sight.Find("Toys")!;
        var proto = Sight.Find("Brick1")!;
        for (int i = 0; i < 180; i++)
        {
            var copy = SceneObject.Copy(proto, toys);
            copy.Name = "B" + i;
            copy.Position = new Vector3(-15 + i % 30 * 1f, -5 + i / 30 * 0.8f, 0); copy.LocalScale = new Vector3(0.5f);
        }
        var places = Sight.Find("Places")!;
        for (int i = 0; i < 100; i++)
        {
            var copy = SceneObject.Copy(Sight.Find("Hook")!, places);
            copy.Position = new Vector3(-15 + i % 20 * 1.9f, 7, 0);
            copy.Get<DragSnappingBase>()!.Init();
            if (i < 50)
            {
                var hat = SceneObject.Copy(Sight.Find("Hat")!, toys);
                sight(hat);
                copy.Get<DragSnappingPoint>()!.SetEntry(hat.Get<MotionEntryDragDropBase>()!);
            }
        }
        void sight(SceneObject it) => Scenes.FindAll<MotionGroup>().First(g => g.root == toys).InjectEntry(it.Get<MotionEntryDragDropBase>()!);
        foreach (var it in Scenes.FindAll<MotionEntryDragDropBase>()) if (!it.isInitialized) sight(it.Object);
        Measure("falling 180");
        for (int w = 0; w < 2; w++) { play.Wait(3); File.AppendAllText("/tmp/touch-perf", $"{w * 3 + 3} s: {Scenes.FindAll<Body>().Count(b => b.Solid!.Rigid.IsActive)} fastest {Scenes.FindAll<Body>().Max(b => b.Velocity.Length()):0.00} spin {Scenes.FindAll<Body>().Max(b => b.Spin.Length()):0.00}\n"); }
        File.AppendAllLines("/tmp/touch-perf", Scenes.FindAll<Body>().Where(b => b.Velocity.Length() > 5 || b.Object.Position.Y < -7).Take(20).Select(b => $"{b.Object.Name} {b.Object.Position} v {b.Velocity} {b.Solid!.Rigid.Contacts.Count} contacts"));
        Measure("resting 230 + 100 places");
        for (int r = 0; r < 3; r++)
        {
        int n = 0;
        foreach (var b in Scenes.FindAll<Body>().Where(b => !b.Kinematic).Take(40)) { b.Object.Position = new Vector3(-14 + n % 20 * 1.5f, 6 + n / 20 * 2, 0); b.Velocity = new Vector3(n % 7 - 3, 5, 0); n++; }
        Measure("40 thrown");
        }
        void Measure(string what)
        {
            var w = Stopwatch.StartNew(); long a = GC.GetAllocatedBytesForCurrentThread(); double worst = 0;
            for (int i = 0; i < 100; i++) { double t = w.Elapsed.TotalMilliseconds; Solids.Step(); worst = Math.Max(worst, w.Elapsed.TotalMilliseconds - t); }
            double solids = w.Elapsed.TotalMilliseconds / 100; long sa = GC.GetAllocatedBytesForCurrentThread() - a;
            w.Restart(); a = GC.GetAllocatedBytesForCurrentThread();
            for (int i = 0; i < 100; i++) Host.Advance(0.02f);
            File.AppendAllText("/tmp/touch-perf", $"{what}: step {solids:0.000} ms worst {worst:0.00} alloc {sa / 100}; whole frame {w.Elapsed.TotalMilliseconds / 100:0.000} ms alloc {(GC.GetAllocatedBytesForCurrentThread() - a) / 100}; active {Scenes.FindAll<Body>().Count(b => b.Solid!.Rigid.IsActive)}/{Scenes.FindAll<Body>().Count}\n");
        }
    }

    [Test]
    public void Throwing()
    {
        using var play = Play.Scene("Playground");
        play.Wait(1f);
        var random = new Random(7); var things = Scenes.FindAll<MotionEntryDragDropBase>();
        int back = 0; float far = 0; int taken = 0;
        for (int s = 0; s < 600 * 2; s++)
        {
            for (int f = 0; f < 8; f++) { Fingers.Down(f, new Vector2(random.Next(640), random.Next(360))); }
            Host.Running.Frame();
            taken += things.Count(t => t.isDrag);
            for (int k = 0; k < 12; k++)
            {
                for (int f = 0; f < 8; f++) Fingers.Move(f, Vector2.Clamp(Fingers.Place(f) + new Vector2(random.Next(-50, 51), random.Next(-50, 51)), Vector2.Zero, new Vector2(639, 359)));
                Host.Running.Frame(); Check();
            }
            for (int f = 0; f < 8; f++) if (random.Next(9) == 0) Fingers.Cancel(f); else Fingers.Up(f);
            for (int k = 0; k < 17; k++) { Host.Running.Frame(); Check(); }
        }
        play.Wait(6);
        void Check() { foreach (var t in things) { var p = t.Object.Position; float o = Math.Max(Math.Max(Math.Abs(p.X) - 20, -6.9f - p.Y), p.Y - 7.5f); if (o > far) far = o; if (o > 0.5f) back++; if (float.IsNaN(p.X)) throw new Exception("NaN " + t.Object.Name); } }
        File.AppendAllText("/tmp/touch-perf", $"throwing 10 min: taken {taken}, outside>0.5 {back} frames, farthest {far:0.00}; at end active {things.Count(t => t.rigidbodyInstance.Solid!.Rigid.IsActive)} things\n" + string.Join("\n", things.Select(t => $"{t.Object.Name} {t.Object.Position:0.0} {t.snapping?.Object.Name} locked {!t.isMotionAllowed} drag {t.isDrag} kin {t.rigidbodyInstance.Kinematic} scale {t.Object.LocalScale.X:0.00}")) + "\n");
    }

    [Test]
    public void Alloc()
    {
        using var play = Play.Scene("Playground");
        play.Wait(5f);
        void M(string n, Action a) { for (int i = 0; i < 20; i++) a(); long b = GC.GetAllocatedBytesForCurrentThread(); for (int i = 0; i < 100; i++) a(); File.AppendAllText("/tmp/touch-perf", $"alloc {n} {(GC.GetAllocatedBytesForCurrentThread() - b) / 100.0}\n"); }
        M("steps", Callbacks.Steps); M("solids", Solids.Step); M("contacts", global::Engine.Contacts.Look); M("pointers", Pointers.Dispatch); M("frames", Callbacks.Frames); M("tweens", Tween.Advance); M("pump", Loop.Pump); M("animators", Animator.Advance); M("lates", Callbacks.Lates); M("sound", SoundDevice.Frame); M("bury", SceneObject.Bury);
        foreach (var place in Scenes.FindAll<DragSnappingBase>())
            M("place " + place.Object.Name, place.InvokeFixedUpdate);
        foreach (var t in Scenes.FindAll<Component>().Select(c => c.GetType()).Distinct().ToList())
        {
            var all = Scenes.FindAll<Component>().Where(c => c.GetType() == t).ToList();
            M(t.Name + " frame", () => { for (int k = 0; k < all.Count; k++) all[k].RunFrame(); });
            M(t.Name + " step", () => { for (int k = 0; k < all.Count; k++) all[k].RunStep(); });
        }
    }

    [Test]
    public void Carry()
    {
        using var play = Play.Scene("Playground");
        play.Wait(1f);
        foreach (var (toy, to) in new[] { ("Ball", "Balloons/Violet"), ("Ball", "Balloons/Violet") })
        {
            var it = Sight.Find(toy)!;
            Robot.Press(toy);
            for (int i = 0; i < 30; i++) { Fingers.Move(0, new Vector2(150, 320)); Host.Running.Frame(); }
            var from = Fingers.Place(0); var first = it.Position;
            float grip = 0; float worst = 0;
            var end = from + new Vector2(320, 0);
            for (int i = 1; i <= 40; i++)
            {
                var p = Vector2.Lerp(from, end, Math.Min(1, i / 12f));
                Fingers.Move(0, p); Host.Running.Frame();
                var f = Camera.Main!.ToWorld(new Vector3(p, 0));
                var g = Camera.Main!.ToWorld(new Vector3(from, 0));
                float lag = (it.Position - first - (f - g)).X;
                worst = Math.Max(worst, Math.Abs(lag)); if (i == 40) grip = lag;
            }
            Robot.Lift(); play.Wait(1);
            File.AppendAllText("/tmp/touch-perf", $"{toy} swipe 500px/640 in 0.2s: worst lag {worst:0.00} units, end {grip:0.00}, width {it.Get<Collider>()!.Bounds.Size.X:0.0}\n");
        }
    }
}
