namespace Tests.Touching;

/// <summary>Touches enter as the system's events, on a stepped clock.</summary>
public class PointerTests
{
    private const string Scene = """
        objects:
          Camera: { at: [0, 0, -10], tag: MainCamera, Camera: { halfHeight: 5 }, AreaRaycaster: }
          Target: { at: [4, 0], Area: { radius: 1.5 }, DropLog: }
          Piece: { at: [-4, 0, -1], Area: { radius: 1 }, TouchLog:, DragLog: }
          # Dialogs that wait to pop up, right where the fingers go.
          Bubble: { at: [0, 3, -5], scale: 0, Area: { size: [4, 4] }, TouchLog: }
          Hints: { Canvas:, CanvasRaycaster:, objects: { Hint: { scale: 0, Frame: { size: [4000, 4000] }, Picture:, TouchLog: } } }
          Tray: { at: [0, 3], DragLog:, objects: { Button: { Area: { radius: 1 }, TouchLog: } } }
        """;

    private static readonly List<string> s_heard = [];
    private DataFolder _files;
    private Play _play;

    [SetUp]
    public void Start()
    {
        _files = new DataFolder().With("Touching.scene.yaml", Scene);
        _play = Play.Alone("Touching");
        s_heard.Clear();
    }

    [TearDown]
    public void End()
    {
        _play.Dispose();
        _files.Dispose();
    }

    [TestCase("press Button, lift", "Button.enter Button.down Button.up Button.click Button.exit")]
    [TestCase("press Button, move Target, lift", "Button.enter Button.down Tray.begin Button.up Tray.drag Target.drop(Tray) Tray.end Button.exit", Description = "Another object takes the drag")]
    [TestCase("press Piece, move Target, lift", "Piece.enter Piece.down Piece.begin Piece.drag Piece.up Target.drop(Piece) Piece.end Piece.exit", Description = "Through the dragged piece")]
    [TestCase("press Button 1, move Target 1, press Piece, move Target, lift", "Button.enter Button.down Tray.begin Button.up Tray.drag Piece.enter Piece.down Piece.begin Piece.drag Piece.up Target.drop(Piece) Piece.end Piece.exit", Description = "Also through what another hand holds there")]
    [TestCase("press Piece, cancel", "Piece.enter Piece.down Piece.up Piece.exit")]
    [TestCase("press Piece, move Target, cancel", "Piece.enter Piece.down Piece.begin Piece.drag Piece.up Piece.end Piece.exit")]
    [TestCase("press Piece, move Target, blur, lift", "Piece.enter Piece.down Piece.begin Piece.drag Piece.up Piece.end Piece.exit")]
    [TestCase("press Piece, move Target, close, move Button, lift", "Piece.enter Piece.down Piece.begin Piece.drag Piece.exit Piece.drag Piece.up Piece.end", Description = "Raycaster off: the drag goes on, nothing is hit")]
    [TestCase("press Button, hide Button, lift", "Button.enter Button.down Button.up Button.exit", Description = "What vanishes under a finger must not come back pressed")]
    [TestCase("press Piece, press Button 1, move Target, lift 1, lift", "Piece.enter Piece.down Button.enter Button.down Piece.begin Piece.drag Button.up Button.click Button.exit Piece.up Target.drop(Piece) Piece.end Piece.exit")]
    public void EventsComeInOrder(string touches, string heard)
    {
        foreach (string touch in touches.Split(", "))
            Do(touch.Split(' '));
        Assert.That(string.Join(" ", s_heard), Is.EqualTo(heard));
    }

    [Test]
    public void AWindowThatLosesItsFocusForgetsAlsoTheTouchOfTheSameFrame()
    {
        Fingers.Down(0, Sight.Free("Button")!.Value);
        WindowEvents.Push(SDL.SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST);
        _play.Wait(0.1f);

        Assert.That(Pointers.Down, Is.Empty);
    }

    [Test]
    public void EightFingersAreHeardAndANinthDisturbsNone()
    {
        const int Fingers = 9;
        for (int finger = 0; finger < Fingers; finger++)
            Robot.Press(finger % 2 == 0 ? "Button" : "Piece", finger);
        Assert.That(Pointers.Down, Has.Count.EqualTo(8));
        for (int finger = 0; finger < Fingers; finger++)
            Robot.Lift(finger);
        Assert.That(Pointers.Down, Is.Empty);
        Assert.That(s_heard.Count(it => it == "Button.click"), Is.EqualTo(4));
    }

    private void Do(string[] words)
    {
        int finger = int.TryParse(words[^1], out int number) ? number : 0;
        switch (words[0])
        {
            case "press":
                Robot.Press(words[1], finger);
                break;
            case "move":
                Robot.MoveTo(words[1], finger);
                break;
            case "lift":
                Robot.Lift(finger);
                break;
            case "cancel":
                Fingers.Cancel(finger);
                _play.Wait(0.1f);
                break;
            case "blur":
                WindowEvents.Push(SDL.SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST);
                _play.Wait(0.1f);
                break;
            case "hide":
                Scenes.FindAll<TouchLog>().Find(it => it.Object.Name == words[1])!.Object.Active = false;
                break;
            case "close":
                Scenes.Find<AreaRaycaster>()!.Enabled = false;
                break;
        }
    }

    private abstract class Hears : Component
    {
        protected void Hear(string what)
        {
            if (s_heard.LastOrDefault() != $"{Object.Name}.{what}")
                s_heard.Add($"{Object.Name}.{what}");
        }
    }

    private sealed class TouchLog : Hears, IHoverable, IPressable, IReleasable, IClickable
    {
        public void OnPointerEnter(Pointer pointer) => Hear("enter");

        public void OnPointerDown(Pointer pointer) => Hear("down");

        public void OnPointerUp(Pointer pointer) => Hear("up");

        public void OnPointerClick(Pointer pointer) => Hear("click");

        public void OnPointerExit(Pointer pointer) => Hear("exit");
    }

    private sealed class DragLog : Hears, IDraggable
    {
        public void OnBeginDrag(Pointer pointer) => Hear("begin");

        public void OnDrag(Pointer pointer)
        {
            Object.Position = pointer.Camera!.ToWorld(new Vector3(pointer.Position, 10 + Object.Position.Z));
            Hear("drag");
        }

        public void OnEndDrag(Pointer pointer) => Hear("end");
    }

    private sealed class DropLog : Hears, IDropTarget
    {
        public void OnDrop(Pointer pointer) => Hear($"drop({pointer.Dragged!.Name})");
    }
}
