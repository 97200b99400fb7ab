using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse.Tests.Shell;

/// <summary>All screens with their gates open, a window that notes the links it is given, and an internet that can be cut.</summary>
internal sealed class ParentDesk : IWindow, IDisposable
{
    private readonly SmallServer? _internet;

    /// <param name="probeStatus">What the connectivity check answers; 0 when it has no address.</param>
    /// <param name="site">The address of the legal pages and the store.</param>
    /// <param name="mail">The address to write to; null for what the app ships with.</param>
    public ParentDesk(int probeStatus = 0, string site = "", string? home = null, string? mail = "hello@example.org")
    {
        Host = new TestHost(new HostOptions
        {
            WaitForContent = true,
            Device = new DeviceOptions { HomeFolder = home, SystemLanguage = "en-GB", AppVersion = "1.2.3" }
        });
        typeof(Host).GetProperty(nameof(Stage.Host.Window))!.SetValue(Host.Host, this);
        if (probeStatus != 0)
            _internet = new SmallServer(context => context.Response.StatusCode = probeStatus);
        AppSettings.Set("connectivity-check", _internet?.Address ?? "");
        AppSettings.Set("legal-pages", site);
        AppSettings.Set("store-page", site);
        if (mail != null)
            AppSettings.Set("contact-mail", mail);
        Layers.Define();
        Configurations.Register(nameof(ScreenConfiguration), Overlays.Configure);
        Configurations.Register(nameof(KelvoServerConfiguration), static () => new KelvoServerConfiguration());
        Configurations.Register(nameof(MailConfiguration), static () => new MailConfiguration());
        Configurations.Register(nameof(RateConfigurationQ7), static () => new RateConfigurationQ7());
        SmallServer.Finish(Host, Content.Load("shared", "menu/desk"));
        foreach (var texts in (string[])["words", "screens", "downloads", "account"])
            Languages.Load($"shared/{texts}");
        Host.Root.Add("Rating", new RateUsQ7());
        Host.Root.Add("Analytics", new Listener(Events), new AnalyticCompositor());
        Signals.Get<ShowScreenSignal>().AddListener(Asked.Add);
    }

    public TestHost Host { get; }

    /// <summary>The links that were opened, each without its query.</summary>
    public List<string> Opened { get; } = [];

    /// <summary>The ids of the screens that were asked for since the last <see cref="Open"/>.</summary>
    public List<int> Asked { get; } = [];

    public List<string> Events { get; } = [];

    public ScreenController Screens => field ??= MakeScreens();

    public bool HasPrograms { get; set; } = true;

    public bool FullScreen { get; set; }

    public bool KeepsAwake { get; set; }

    public string Clipboard { get; set; } = "";

    public bool OpenLink(string address)
    {
        if (HasPrograms)
            Opened.Add(address.Split('?')[0]);
        return HasPrograms;
    }

    public void StartTextInput(Rect place, bool isPassword) { }

    public void StopTextInput() { }

    public T Open<T>(ScreenInternalID id) where T : BaseScreen
    {
        var screen = Screens.SceneObject.GetBelow<T>(Search.All)!;
        screen._isThroughParentGate = false;
        id.Show();
        Host.Play(0.5f);
        Asked.Clear();
        return screen;
    }

    /// <summary>Lets time pass until the connection was checked, and the screens stand still.</summary>
    public void Settle()
    {
        var hasAnswered = false;
        InternetChecker.Instance!.CheckConnection(_ => hasAnswered = true);
        SmallServer.PlayUntil(Host, () => hasAnswered);
        Host.Play(0.6f);
    }

    public static void Click(BaseScreen screen, string button) => screen.SceneObject.Find(button)!.Get<Button>()!.Click();

    public void Dispose()
    {
        Host.Dispose();
        _internet?.Dispose();
    }

    private ScreenController MakeScreens() => Host.Root.Add(Overlays.MakeForMenu()).Get<ScreenController>()!;

    private sealed class Listener(List<string> events) : Component, IAnalyticComplex
    {
        public AnalyticsType TypeAnalytics => AnalyticsType.Doruz;

        public void InitComponent(AnalyticCompositor compositor) { }

        public void SendEvent(string eventName) => events.Add(eventName);

        public void SendEvent(string eventName, EventProperties properties) { }

        public void SetUserProperty(string key, Dictionary<string, object> property) { }

        public void SetUserProperty(string key, object property) { }

        public void SetUserProperties(Dictionary<string, object> properties) { }
    }
}
