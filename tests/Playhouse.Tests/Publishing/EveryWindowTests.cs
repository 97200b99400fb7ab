/*
 * Opens the windows of the menu, the games, the book shelves and the shapes game one after the
 * other, and looks up the text of each label found. Nothing is compared on the way: a fault goes
 * to the host's log, and the single check at the end demands that the log has none. The
 * constructor first fills in settings, so that windows which depend on them can be opened too.
 * Each helper needs its scene to be entered before it is called.
 */
using Director;
using Playhouse.Games.Shapes;
using Playhouse.Services;
using Playhouse.Shell;
using Playhouse.Tests.Shell;

namespace Playhouse.Tests.Publishing;

/// <summary>The app of a publisher who offers all that can be offered.</summary>
public sealed class EveryWindowTests : IDisposable
{
    private readonly PublisherSetup _publisher = new(GamesType.Cooking);
    private readonly RunningApp _app;

    public EveryWindowTests()
    {
        var settings = new Dictionary<string, string>();
        TextTable.Read(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "shipped", "settings.txt")), settings);
        // Settings that are shipped empty and not set by the server get the server's address as
        // their value, so what depends on them counts as offered. Those with a value stay as they
        // are.
        foreach (var (name, value) in settings)
            if (value == "" && !_publisher.Server.Settings.ContainsKey(name))
                _publisher.OtherSettings[name] = _publisher.Server.Address;
        _app = new RunningApp { Publisher = _publisher };
    }

    private IEnumerable<LogEntry> Faults => _app.Host.Entries.Where(entry => entry.IsFault());

    public void Dispose()
    {
        _app.Dispose();
        _publisher.Dispose();
    }

    [Fact]
    public void No_window_lacks_a_text()
    {
        _app.Start();
        OpenScreens("", MenuScreens.SetName);
        // Games without screen sets have nothing to open here. The others are entered by their
        // first entry point, since their screens are looked up in the running scene.
        foreach (var game in App.Games.Where(game => game.ScreenSets.Count > 0))
        {
            _app.JumpTo(game.EntryPoints.First().Key);
            // A set tells its name only once it is made, so one is made just for that.
            OpenScreens([.. game.ScreenSets.Select(make => make().Name!)]);
        }
        foreach (var shelf in (string[])[PictureBooks.Fair, PictureBooks.Nook, PictureBooks.Valley])
        {
            _app.JumpTo(shelf);
            OpenBookWindows();
        }
        _app.JumpTo(ShapesScenes.MainMenu);
        OpenShapeWindows();

        Assert.Empty(Faults);
    }

    private void OpenScreens(params string[] sets)
    {
        // Switched off beforehand, so that Show brings the screen itself and not the parent gate.
        foreach (var screen in Scenes.FindAll<BaseScreen>(Search.All))
            screen._isThroughParentGate = false;
        var screens = Configurations.Get<ScreenConfiguration>(nameof(ScreenConfiguration))!;
        foreach (var screen in sets.SelectMany(set => screens.GetScreenSet(set)._screenDatas))
        {
            screen.InternalID.Show();
            Look();
            Signals.Get<HideAllScreensSignal>().Dispatch();
            // Gives the screen time to go before the next one is shown.
            _app.Play(0.5f);
        }
    }

    private void OpenBookWindows()
    {
        // The array fixes the list before the first window opens, so changes to the scene can't
        // disturb the loop.
        foreach (var window in Scenes.FindAll<Popup>(Search.All).ToArray())
        {
            window.Show();
            Look();
            window.Hide();
            _app.Play(1);
        }
    }

    private void OpenShapeWindows()
    {
        var forms = IoC.Resolve<FormManager>()!;
        foreach (var window in PopupTemplates.All)
        {
            forms.Activate(window.Name);
            Look();
            forms.Deactivate(window.Name);
        }
    }

    /// <summary>Also for what is on pages that another button opens.</summary>
    private void Look()
    {
        _app.Play(1);
        foreach (var label in Scenes.FindAll<LocalizedLabel>(Search.All))
            if (label.Term != "")
                Languages.Text(label.Term);
    }
}
