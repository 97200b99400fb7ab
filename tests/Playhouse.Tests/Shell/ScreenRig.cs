/*
 * Sets up a ScreenController on a host without a window, with bare screens made in code. The
 * constructor registers the configuration first, then adds the controller and runs one frame,
 * after which tests can reach the parts of the screens. The instances in _screens are the very
 * ones the controller shows, so a test can change a field before a screen opens and read its fade
 * or place afterwards. Tests open screens, let time pass, and read Seen for what is visible or
 * Reports for what the gates said.
 */
using Director;
using Playhouse.Shell;

namespace Playhouse.Tests.Shell;

/// <summary>A controller with bare screens, which need no pack.</summary>
internal sealed class ScreenRig : Driver, IDisposable
{
    public static readonly ScreenInternalID First = new(21, "First");
    public static readonly ScreenInternalID Second = new(22, "Second");
    public static readonly ScreenInternalID Guarded = new(23, "Guarded");
    public static readonly ScreenInternalID Online = new(24, "Online");

    /// <summary>
    /// The entries differ only in what the tests need: Second scales, Guarded lies behind the
    /// parental gate and Online asks for a connection first.
    /// </summary>
    private readonly Dictionary<ScreenInternalID, BaseScreen> _screens = new()
    {
        [First] = new DummyScreen(),
        [Second] = new DummyScreen { _showType = ScreenShowType.Scale },
        [Guarded] = new DummyScreen { _isThroughParentGate = true },
        [Online] = new DummyScreen { _needConnectionCheckout = true },
        [ScreenIds.ConnectionAlert] = new ConnectionAlertScreen(),
        [ScreenIds.Exit] = new ExitScreen(),
        [ScreenIds.Processing] = new ProcessingScreen(),
        [ScreenIds.ParentGate] = new ParentGateScreen(),
        [ScreenIds.RateGate] = new RateParentGateScreenQ7(),
        [ScreenIds.StarRateGate] = new FromStarRateScreenQ7(),
    };

    public ScreenRig()
    {
        Layers.Define();
        // Each ScreenData gets a factory that wraps the instance from _screens. Fields that Make
        // fills, such as _fadeScreen, are null until that factory has run.
        Configurations.Register(nameof(ScreenConfiguration), () => new ScreenConfiguration
        {
            _defaultScreenSet = new ScreenSet { _screenDatas = [.. _screens.Select(s => new ScreenData(s.Key, () => Make(s.Value)))] },
        });
        Controller = Host.Root.Add("Screens", new UIController())
            .Add(new ScreenController
            {
                _initilizeSelf = true,
                _screensLayerTemplate = new Template("Layer", () => new SceneObject("Layer", new Canvas())),
            });
        Signals.Get<ParentGateCloseSignal>().AddListener(() => Reports.Add("closed"));
        Signals.Get<ParentalGatePassedSignal>().AddListener(isPassed => Reports.Add(isPassed ? "passed" : "failed"));
        Host.Frame();
    }

    /// <summary>
    /// Made by an initialiser, which runs before the constructor's body, so the host is there when
    /// the body registers and adds things.
    /// </summary>
    public TestHost Host { get; } = new();

    public ScreenController Controller { get; }

    /// <summary>What the gates have said.</summary>
    public List<string> Reports { get; } = [];

    /// <summary>The names of the screens that can be seen, from back to front.</summary>
    public string Seen =>
        string.Join(' ', Host.Root.GetAllBelow<BaseScreen>().Select(seen => _screens.First(s => s.Value == seen).Key.Name));

    /// <summary>
    /// Gives closed screens as well as open ones, and throws for an ID that is not in _screens.
    /// </summary>
    public BaseScreen this[ScreenInternalID id] => _screens[id];

    /// <summary>
    /// Reads the question as a player would: "3+4=" loses its "=", is split into 3 and 4, and gives
    /// 7.
    /// </summary>
    public static int Sum(ParentGateScreen gate) => gate._view._questionText.Text.TrimEnd('=').Split('+').Sum(int.Parse);

    /// <summary>
    /// Single also makes sure that the right number is offered only once; it throws if there are
    /// two or none.
    /// </summary>
    public static Label RightAnswer(ParentGateScreen gate) => gate._view._answerTexts.Single(text => int.Parse(text.Text) == Sum(gate));

    public static Label WrongAnswer(ParentGateScreen gate) => gate._view._answerTexts.First(text => text != RightAnswer(gate));

    public ParentGateScreen Gate(ScreenInternalID id) => (ParentGateScreen)this[id];

    /// <summary>
    /// The screens are asked for one after another with no frame between them, and settle together.
    /// </summary>
    public void Open(params ScreenInternalID[] ids)
    {
        foreach (var id in ids)
            id.Show();
        Settle();
    }

    /// <summary>
    /// Clicks the button whether or not the screen is on its way out, which the tests of double
    /// taps rely on.
    /// </summary>
    public void TapClose(ScreenInternalID id) => this[id].SceneObject.GetBelow<Button>()!.Click();

    public void Settle() => Host.Play(0.6f);

    /// <summary>After a wrong answer.</summary>
    public void WaitForGates() => PlayUntil(() => !GateLock.IsShut, seconds: 161);

    public void Dispose() => Host.Dispose();

    /// <summary>
    /// The root stays inactive while the parts are wired up; the controller gets it only when the
    /// fields its screen needs are filled.
    /// </summary>
    private static SceneObject Make(BaseScreen screen)
    {
        screen._fadeScreen = new UiGroup();
        var root = new SceneObject("Screen", LayoutRect.Fill(), screen._fadeScreen, screen) { Active = false };
        screen._content = root.Add("Content", LayoutRect.At(Alignment.Center, default, (800, 600))).Rect;
        var close = root.Add("Close").Add(new Button());
        // The null before the real button is on purpose: CloseActiveScreen has to get past an
        // empty entry for the taps to work.
        root.Add(screen is RateParentGateScreen ? new RatePopupAnalytics() : (Component)new CloseActiveScreen { _buttons = [null, close] });
        if (screen is ProcessingScreen processing)
            processing._dots = Three<Image>(root);
        if (screen is ParentGateScreen gate)
        {
            close.Clicked.Add(gate.CloseParentGate);
            gate._view = new ParentGateView
            {
                _questionText = root.Add("Sum").Add(new Label()),
                _answerTexts = Three<Label>(root),
                _answerImages = Three<Image>(root),
            };
        }
        return root;
    }

    /// <summary>
    /// Adds three child objects named after the type, each with a component of its own.
    /// </summary>
    private static T[] Three<T>(SceneObject parent) where T : Component, new() =>
        [.. Enumerable.Range(0, 3).Select(_ => parent.Add(typeof(T).Name).Add(new T()))];
}
