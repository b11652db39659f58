using System.Globalization;
using System.Text.Json;

namespace Tests.Engine.Files;

public class JsonTests
{
    private enum Kind { None, Round = 4 }

    private class Base
    {
        [Saved] private int _first = 1;
        public int First => _first;
        public void SetFirst(int value) => _first = value;
    }

    private class Item(string name)
    {
        public string? name = name;
        public float? share;
    }

    private class Model : Base
    {
        public string text = "old";
        public Kind kind;
        public float speed = 0.5f;
        public long ticks;
        public bool on = true;
        public Vector3 place;
        public Color color;
        public Item best = new("none");
        public List<Item> items = [];
        public int[]? numbers;
        public SceneObject? reference;
        private int _unsaved = 7;
        public int Unsaved => _unsaved;
        public void SetUnsaved(int value) => _unsaved = value;
    }

    [Test]
    public void WhatIsWrittenComesBackInEveryCulture()
    {
        CultureInfo.CurrentCulture = new CultureInfo("") { NumberFormat = { NumberDecimalSeparator = ",", NegativeSign = "~" } };
        var model = new Model
        {
            text = "Ёж \"и\" лиса\n", kind = Kind.Round, speed = -1.25f, ticks = long.MaxValue, on = false,
            place = new Vector3(1, 2.5f, float.NaN), color = new Color(1, 0.5f, 0), best = new Item("a") { share = 0.1f }, items = [new Item("b"), new Item("c") { name = null }],
        };
        model.SetFirst(5);
        model.SetUnsaved(8);

        string text = Json.Write(model);
        var copy = new Model();
        Json.Read(text, copy);

        Assert.That(text, Does.StartWith("""{"_first":5,"text":"Ёж \"и\" лиса\n","kind":4,"speed":-1.25,"""));
        Assert.That(text, Does.Contain("\"numbers\":[]").And.Not.Contain("reference"));
        Assert.That((copy.text, copy.kind, copy.speed, copy.ticks, copy.on), Is.EqualTo((model.text, model.kind, model.speed, model.ticks, model.on)));
        Assert.That((copy.First, copy.Unsaved), Is.EqualTo((5, 7)));
        Assert.That(copy.place, Is.EqualTo(new Vector3(1, 2.5f, 0)));
        Assert.That(copy.color, Is.EqualTo(model.color));
        Assert.That((copy.best.name, copy.best.share), Is.EqualTo(("a", 0.1f)));
        Assert.That(copy.items.Select(item => item.name), Is.EqualTo(new[] { "b", null }));
    }

    [Test]
    public void WhatTheTextLacksKeepsItsValue()
    {
        var model = new Model { items = [new Item("kept")], ticks = 9 };
        model.best.share = 0.5f;

        Json.Read("", model);
        Json.Read("""{"text":"new","ticks":"not a number","items":null,"best":{"name":"better"},"unknown":{"a":[1]}}""", model);
        Assert.Throws(Is.InstanceOf<JsonException>(), () => Json.Read("""{"text":"broken","ticks":""", model));

        Assert.That((model.text, model.ticks, model.speed), Is.EqualTo(("new", 9L, 0.5f)));
        Assert.That(model.items.Single().name, Is.EqualTo("kept"));
        Assert.That((model.best.name, model.best.share), Is.EqualTo(("better", 0.5f)));
    }
}
