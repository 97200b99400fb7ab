using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.ColoringByTask;

/// <summary>The screen on which the child chooses how to play, and a picture out of a row that hangs on a line.</summary>
internal sealed class PictureStrip
{
    public const string Key = "ColoringStrip";

    private readonly SceneObject _strip = new("Strip", new ScreenRatio());
    private readonly SceneObject _canvas;
    private readonly SoundPlayer _voice = new() { _track = "Voice" };
    private readonly List<ColoringMenuItemVisualization> _pictures;

    /// <summary>Raised once the strip stands. Those who listen need each other in the order in which they are added.</summary>
    private readonly SceneEvent _started;

    private PictureStrip()
    {
        _started = _strip.Add(new StartEventDispatcher())._started;
        _strip.Add("Voice", _voice, new MusicDucker());
        _strip.AddBackdrop("strip-backdrop");
        _canvas = _strip.Add("Interface", new Canvas());

        var row = PictureRow.Make(PictureCollections.Make(PlayModes.Make(), new()), _voice);
        _pictures = row.GetAllBelow<ColoringMenuItemVisualization>();
        var scroll = StripScrolling.AddTo(_canvas, row, _started);
        StripHills.AddTo(_strip, scroll, _started);
        var ways = StrategyButtons.AddTo(_canvas, _started, AddNarrator());
        AddHints(ways, scroll);
        AddLoading();
        AddLock();
    }

    /// <summary>The folders that its template needs.</summary>
    public static IReadOnlyList<string> ArtFolders =>
        [$"{ColoringByTaskGame.Pack}/menu", $"{ColoringByTaskGame.Pack}/icons", "shared/particles", "shared/hand"];

    public static SceneObject Make() => new PictureStrip()._strip;

    /// <summary>Only a child who comes from the wheel is told what is played here.</summary>
    private Narrator AddNarrator() => GlobalSceneManager.IsChangingScenes
        ? _strip.AddNarrator(ColoringByTaskGame.Pack, (SpeechType.IntroductionStart, ["say-coloring-by-task"]))
        : _strip.AddNarrator(ColoringByTaskGame.Pack);

    private void AddHints(IReadOnlyList<SceneObject> ways, ScrollView row)
    {
        var hint = _strip.Add(new FingerStrategyHint
        {
            _finger = _canvas.Add("Spot", LayoutRect.At(Alignment.Center)).Transform,
            _randomizer = _strip.Add(new SequencedValueRandomizer()),
            _transforms = [.. ways.Select(static way => way.Transform)],
            _offset = Vector3.Zero,
        });
        _strip.Add(new StripHints
        {
            _hand = _strip.AddHand(),
            _ways = hint,
            _pictures = _pictures,
            _row = row.Transform,
            _voice = _voice,
            // The game has said its name by then.
            _newcomerPause = 3.5f,
        });
    }

    private void AddLoading()
    {
        var status = _strip.Add(new LoadStatusTaskHolder());
        var menu = _strip.Add(new ColoringMenuItemsVisualizationContainer { _menuItems = _pictures });
        menu._loadComplete.Add(() => status.SetLoadStatus(true));
        // An empty row can still be left.
        menu._loadFailed.Add(() => status.SetLoadStatus(true));
        _started.Add(status.AddTask);
        _started.Add(menu.LoadAssets);
    }

    /// <summary>Makes the first picture that is tapped close the others, since two fingers may tap two at once.</summary>
    private void AddLock()
    {
        BusNames.Register<MenuChannel>();
        var toggle = _strip.Add(new SignalToEditorEvent
        {
            _channelDesc = typeof(MenuChannel).FullName!,
            _signalDesc = typeof(MenuChannel.ToggleButtonCollider).FullName!,
            _genericSignalDesc = "bool",
        });
        toggle._eventWithBooleanData.Add(isOpen =>
        {
            foreach (var button in _canvas.GetAllBelow<Button>())
                button.Enabled = isOpen;
        });
    }
}
