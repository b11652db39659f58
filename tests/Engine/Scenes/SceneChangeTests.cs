namespace Tests.Loading;

public class SceneChangeTests
{
    private static readonly List<string> s_said = [];
    private DataFolder _files;

    [SetUp]
    public void Start()
    {
        s_said.Clear();
        _files = new DataFolder();
        SceneLoad.Program = "TestProgram";
        Scenes.Loaded += scene => s_said.Add($"loaded:{scene}");
        Scenes.Unloaded += scene => s_said.Add($"unloaded:{scene}");
    }

    [TearDown]
    public void End() => _files.Dispose();

    [Test]
    public void TheOldSceneEndsBeforeTheNewOneIsInstalledInjectedAndWoken()
    {
        _files.With("TestProgram.template.yaml", "ProgramInstaller:")
            .With("First.scene.yaml", "objects: { A: { FirstInstaller, Witness } }")
            .With("Second.scene.yaml", "objects: { B: { FirstInstaller, Witness }, C: { active: false, Witness } }");
        Load("First");
        World.Frame();
        s_said.Clear();

        var load = Scenes.Load("Second")!;
        load.Completed += _ => s_said.Add("completed");
        while (!load.IsDone)
        {
            Assert.That((Scenes.Active, Scenes.FindAll<Witness>(inactive: true).Count), Is.EqualTo(("First", 1)), "the old scene stays while the new one is made");
            Clock.Advance(0.02f);
            Scenes.Advance();
        }
        World.Frame();

        Assert.That(string.Join(' ', s_said), Is.EqualTo("A.destroyed service.disposed unloaded:First service.initialized B.created:Service "
            + "loaded:Second completed B.started"));
        Assert.That(Scenes.FindAll<Witness>(inactive: true).Select(it => it.Service), Is.All.Not.Null, "inactive ones are injected too");
        Assert.That(Scenes.FindAll<Witness>(inactive: true).Select(it => it.Shared), Is.All.SameAs(Scope.Of(Scenes.Find<Witness>()!.Object).Get<Shared>()));
    }

    [Test]
    public void SceneBesideAnotherComesAndGoesAlone()
    {
        _files.With("TestProgram.template.yaml", "ProgramInstaller:")
            .With("First.scene.yaml", "objects: { A: { FirstInstaller, Witness }, T: { tag: Mark, active: false, Row } }")
            .With("Second.scene.yaml", "objects: { B: { FirstInstaller, Witness }, T: { tag: Mark, Row } }");
        Load("First");
        Scenes.Load("Second", beside: true)!.Finish();
        var survivor = new SceneObject("Survivor");
        survivor.Survive();

        Assert.That((Scenes.Active, Scenes.FindAll<Witness>().Count), Is.EqualTo(("First", 2)));
        Assert.That(Scenes.Tagged<Row>("Mark")!.Object.Scene, Is.EqualTo("Second"), "the first active one");
        Scenes.Unload("Second").Finish();
        Assert.That(Scenes.FindAll<Witness>().Single().Object.Name, Is.EqualTo("A"));
        Load("First");
        Assert.That(survivor != null && Scenes.FindAll<Witness>().Count == 1);
        Assert.That(Scenes.Load("Unknown"), Is.Null);
        Assert.That(Scenes.Load("Assets/Games/First.unity"), Is.Not.Null, "paths name scenes by their last part");
    }

    [Test]
    public void APreparedSceneWaitsUntilItIsAskedForAndGoesWhenAnotherComes()
    {
        _files.With("TestProgram.template.yaml", "ProgramInstaller:")
            .With("First.scene.yaml", "objects: { A: { FirstInstaller, Witness } }")
            .With("Second.scene.yaml", "objects: { B: { FirstInstaller, Witness } }");
        Load("First");
        Scenes.Prepare("Second");
        while (!Tree.Scenes.Any(SceneLoad.IsUnderWay))
            World.Frame();
        World.Frames(5);
        Assert.That((Scenes.Active, Scenes.FindAll<Witness>().Count), Is.EqualTo(("First", 1)));

        var load = Scenes.Load("Second")!;
        World.Frame();
        Assert.That((load.IsDone, Scenes.Active, Scenes.FindAll<Witness>().Count), Is.EqualTo((true, "Second", 1)));

        Scenes.Prepare("First");
        while (!Tree.Scenes.Any(SceneLoad.IsUnderWay))
            World.Frame();
        Load("Second");
        Assert.That((Tree.Scenes.Any(SceneLoad.IsUnderWay), Scenes.FindAll<Witness>().Count), Is.EqualTo((false, 1)));
    }

    [Test]
    public void ACopyWithInstallersHasAScopeOfItsOwn()
    {
        _files.With("TestProgram.template.yaml", "ProgramInstaller:")
            .With("Box.template.yaml", "BoxInstaller:\nobjects: { Inner: { Witness } }")
            .With("First.scene.yaml", "objects: { A: { FirstInstaller, Witness } }");
        Load("First");
        var box = SceneObject.Copy(Assets.Get<SceneObject>("Box")!, null, new Given());
        var inner = box.Find<Witness>()!;
        Assert.That(inner.Service, Is.Not.SameAs(Scenes.Find<Witness>()!.Service));
        Assert.That(inner.Given, Is.Not.Null);
        World.Frame();
        s_said.Clear();
        box.Destroy();
        World.Frames(2);
        Assert.That(s_said, Is.EqualTo(new[] { "Inner.destroyed", "service.disposed" }));
    }

    [Test]
    public void AMissingBindingIsNamedAndFailsTheLoad()
    {
        _files.With("First.scene.yaml", "objects: { A: { objects: { B: { Witness } } } }");
        SceneLoad.Program = "";
        var load = Scenes.Load("First")!;
        load.Finish();
        Assert.That(load.Error!.Message, Is.EqualTo("A/B/Witness: Witness asks for Shared, which nobody binds"));
        Assert.That(s_said, Does.Not.Contain("B.created:"));
    }

    private static void Load(string scene)
    {
        var load = Scenes.Load(scene)!;
        load.Finish();
        Assert.That(load.Error, Is.Null);
    }

    private sealed class Shared;

    private sealed class Given;

    private interface IService;

    private sealed class Service(Shared shared) : IService, IInitialize, IDisposable
    {
        public Shared Shared => shared;

        public void Initialize() => s_said.Add("service.initialized");

        public void Dispose() => s_said.Add("service.disposed");
    }

    private sealed class ProgramInstaller : Installer
    {
        public override void InstallBindings() => Bind<Shared>();
    }

    private sealed class FirstInstaller : Installer
    {
        [Inject] private Shared _shared;

        public override void InstallBindings()
        {
            Assert.That(_shared, Is.Not.Null, "installers are injected from above");
            Bind<Service>();
        }
    }

    private sealed class BoxInstaller : Installer
    {
        public override void InstallBindings() => Bind<IService, Service>();
    }

    private sealed class Witness : Component
    {
        [Inject] public Shared Shared;

        [Inject(Optional = true)] public Given? Given;

        public IService Service { get; private set; }

        [Inject]
        private void Construct(IService service) => Service = service;

        protected override void OnCreated() => s_said.Add($"{Object.Name}.created:{Service.GetType().Name}");

        protected override void OnStarted() => s_said.Add($"{Object.Name}.started");

        protected override void OnDestroyed() => s_said.Add($"{Object.Name}.destroyed");
    }
}
