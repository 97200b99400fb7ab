using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.ColoringByTask;

/// <summary>The screen on which the child chooses how to play, and a picture out of a row that hangs on a line.</summary>
internal sealed class PictureStrip
{
    public const string Key = "ColoringStrip";

    /// <summary>From one picture to the next. All sizes are in pixels.</summary>
    private const float Distance = 700;

    /// <summary>Beyond the first and the last picture.</summary>
    private const float Margin = 60;

    /// <summary>Of the line, above the middle of the screen.</summary>
    private const float LineHeight = 250;

    /// <summary>They are seen when the row is pulled beyond its end.</summary>
    private const int SpareLines = 2;

    private static readonly Vector2 _opening = (544, 336);

    private readonly SceneObject _strip = new("Strip", new ScreenRatio());
    private readonly SceneObject _canvas;
    private readonly SoundPlayer _voice = new() { _track = "Voice" };
    private readonly ColoringSoundsData _names;
    private readonly ScrollView _scroll = new() { Vertical = false, WheelStep = Distance };

    /// <summary>Raised once the strip stands. Those who listen need each other in the order in which they are added.</summary>
    private readonly SceneEvent _started;

    private PictureStrip(ColoringCollectionHolder pictures, string pictureScreen)
    {
        _started = _strip.Add(new StartEventDispatcher())._started;
        _names = StudioVoice.NamesOf(pictures);
        _strip.Add("Voice", _voice, new MusicDucker());
        _strip.AddBackdrop("strip-backdrop");
        _canvas = _strip.Add("Interface", new Canvas());

        var row = new SceneObject("Row", new LayoutRect { UpperAnchor = (0.5f, 0.5f), Pivot = (0, 0.5f) });
        var count = pictures.TaskDataCollections.Sum(static collection => collection.TaskDatas.Count);
        AddLine(row, count);
        AddPictures(row, pictures, pictureScreen);
        AddScrolling(row, length: Margin * 2 + Distance * count);
        AddMemory();
        AddNudge();
        StripHills.Add(_strip, _scroll, _started);
        var ways = StrategyButtons.Add(_canvas, _started, AddNarrator());
        AddHints(row, ways);
        AddLoading(row);
        AddLock();
    }

    /// <summary>The folders that its template needs.</summary>
    public static IReadOnlyList<string> ArtFolders => ["coloring_by_task/menu", "coloring_by_task/icons", "shared/particles", "shared/hand"];

    /// <param name="pictures">A collection's frame and a picture's icons have their names.</param>
    /// <param name="pictureScreen">The key of the template on which the chosen picture is painted.</param>
    public static SceneObject Make(ColoringCollectionHolder pictures, string pictureScreen) => new PictureStrip(pictures, pictureScreen)._strip;

    private static void AddLine(SceneObject row, int count)
    {
        for (var i = -SpareLines; i < count + SpareLines; i++)
            row.Add("Line", PlaceOf(i), new Image { Sprite = Content.Art("strip-line"), TakesPointers = false }).Rect.Size = (Distance, 120);
    }

    private void AddPictures(SceneObject row, ColoringCollectionHolder pictures, string pictureScreen)
    {
        var place = 0;
        for (var collection = 0; collection < pictures.TaskDataCollections.Count; collection++)
            for (var picture = 0; picture < pictures.TaskDataCollections[collection].TaskDatas.Count; picture++)
            {
                var chosen = new SelectCollection { _coloringCollectionHolder = pictures, _selectedCollection = collection, _selectedPaint = picture };
                AddPicture(row, PlaceOf(place++), chosen, pictureScreen);
            }
    }

    private void AddPicture(SceneObject row, LayoutRect place, SelectCollection chosen, string pictureScreen)
    {
        // It hangs by its upper edge, and swings about it.
        place.Pivot = (0.5f, 0.95f);
        var frame = row.Add(chosen.SelectedPaintName, place, chosen,
            new SortingGroup(),
            new Image { Sprite = Content.Art($"frame-{chosen.SelectedCollectionName}") },
            new Button { Clicked = new SceneEvent(chosen.DoAction, () => ScreenCurtain.instance!.LeadTo(pictureScreen), CloseButtons) });
        AddSwing(frame);
        var index = frame.Add(new SelectedPaintIndexProvider { _selectCollection = chosen });
        frame.Add(new PaintSoundPlayer { _indexProvider = index, _soundsData = _names, _soundPlayer = _voice });

        var picture = new Image { Order = -1, TakesPointers = false };
        var painted = new PrefsFilter();
        var name = new PaintingConditionPrefsSetter { _prefsFilter = painted, _selectCollection = chosen };
        frame.Add("Picture", LayoutRect.At(Alignment.Center, size: _opening), picture, painted, name);
        frame.Add(new ColoringMenuItemVisualization
        {
            _spriteRenderer = picture,
            _prefsFilter = painted,
            _defaultSpriteReference = $"coloring_by_task/{chosen.SelectedPaintName}-icon",
            _coloredSpriteReference = $"coloring_by_task/{chosen.SelectedPaintName}-icon-colored",
        });
        frame.Add(new AwakeEventDispatcher())._awakened.Add(name.DoAction);
    }

    private static void CloseButtons() => Bus.GetChannel<MenuChannel>().GetSignal<MenuChannel.ToggleButtonCollider>().Dispatch(false);

    private static void AddSwing(SceneObject frame)
    {
        Tween? swing = null;
        frame.Add(new Tickles
        {
            _sound = Content.Sound("tap"),
            _answer = () =>
            {
                // The next one begins from where it hangs.
                swing?.Finish();
                swing = frame.Transform.PunchTurn(2.5f, 0.8f, swings: 4);
            },
        });
    }

    /// <summary>On the line, counted from the left.</summary>
    private static LayoutRect PlaceOf(int index) => new()
    {
        LowerAnchor = (0, 0.5f),
        UpperAnchor = (0, 0.5f),
        AnchoredPosition = (Margin + Distance * (index + 0.5f), LineHeight),
    };

    private void AddScrolling(SceneObject row, float length)
    {
        var content = new LayoutRect { LowerAnchor = (0, 0), UpperAnchor = (0, 1), Pivot = (0, 0.5f) };
        _canvas.Add("Pictures", LayoutRect.Fill(), _scroll).Add("Content", content).Add(row);
        _scroll.Content = content;

        var left = Screen.Width / Screen.PixelsPerUnit / -2;
        var tuner = _canvas.Add(new ContentTuner
        {
            _scrollContent = content,
            _targetObject = row.Transform,
            _contentPosition = Vector3.Zero,
            _contentTunerData = new ContentTunerData(new ContentTunerDataItem(
                RatioType.HD, StartPosition: (-left, 0), LeftBorder: (left, 0), RightBorder: (left + length / Screen.PixelsPerUnit, 0))),
        });
        var canvases = _canvas.Add(new CanvasCameraReceiver { _canvas = [_canvas.Get<Canvas>()!] });
        _started.Add(_canvas.Add(new CameraSetter { _cameraSetter = [canvases, tuner] }).Set);
        _started.Add(tuner.ConfigureContent);
    }

    private void AddMemory()
    {
        var position = _strip.Add(new ScrollPositionHolder { _scrollRect = _scroll });
        _started.Add(position.Setup);
        // A child who comes from the wheel finds the row as it was left.
        if (!GlobalSceneManager.IsChangingScenes)
            _started.Add(ShowNextPicture);
        _strip.Add(new DisableEventDispatcher())._disabled.Add(position.SaveFloatNumber);
    }

    /// <summary>Brings the next white picture into sight, from the one that was painted last.</summary>
    private void ShowNextPicture()
    {
        var pictures = _canvas.GetAllBelow<ColoringMenuItemVisualization>();
        var current = pictures.FindIndex(static picture => picture.SceneObject.Get<SelectCollection>()!.IsSelected);
        for (var i = 0; i < pictures.Count; i++)
        {
            var index = (current + i) % pictures.Count;
            if (pictures[index]._prefsFilter.IsPermitted())
                continue;
            var (place, way) = (PlaceOf(index).AnchoredPosition.X, Margin * 2 + Distance * pictures.Count - Screen.Width);
            if (MathF.Abs(place - Screen.Width / 2f - _scroll.HorizontalShare * way) > Distance)
                _scroll.HorizontalShare = Calc.Clamp01((place - Screen.Width / 2f) / way);
            return;
        }
    }

    /// <summary>The row moves a little by itself, until a child has found out that it can be moved.</summary>
    private void AddNudge()
    {
        var nudge = _strip.Add(new TweenScrollRect { _scrollRect = _scroll });
        var hasMoved = _strip.Add(new PrefsFilter());
        _started.Add(_strip.Add(new PrefsKeySetter { _prefsKeySelector = PrefsKeyData.Scrolled, _prefsFilter = hasMoved }).SetPrefsNameByKey);
        _started.Add(() =>
        {
            if (!hasMoved.IsPermitted())
                Nudge(nudge);
        });
        _scroll.Started.Add(() =>
        {
            nudge.Stop();
            if (!hasMoved.IsPermitted())
                hasMoved.SetCondition(true);
        });
    }

    private void Nudge(TweenScrollRect nudge)
    {
        nudge._scrollData = new ScrollData
        {
            TargetNormalizedPosition = _scroll.HorizontalShare < 0.5f ? 0.03f : -0.03f,
            IsRelative = true,
            Delay = 1.5f,
            Duration = 0.5f,
            EaseType = Ease.InOutSine,
            LoopCount = 4,
            LoopType = Loop.BackAndForth,
        };
        nudge.Scroll();
    }

    /// <summary>Only a child who comes from the wheel is told what is played here.</summary>
    private Narrator AddNarrator() => GlobalSceneManager.IsChangingScenes
        ? _strip.AddNarrator(ColoringByTaskGame.Pack, (SpeechType.IntroductionStart, ["say-coloring-by-task"]))
        : _strip.AddNarrator(ColoringByTaskGame.Pack);

    private void AddHints(SceneObject row, IReadOnlyList<SceneObject> ways)
    {
        var finger = _canvas.Add("Spot", LayoutRect.At(Alignment.Center)).Transform;
        var order = _strip.Add(new SequencedValueRandomizer());
        var hint = _strip.Add(new FingerStrategyHint
        {
            _finger = finger,
            _randomizer = order,
            _transforms = [.. ways.Select(static way => way.Transform)],
            _offset = Vector3.Zero,
        });
        _strip.Add(new StripHints
        {
            _hand = _strip.AddHand(),
            _ways = hint,
            _pictures = row.GetAllBelow<ColoringMenuItemVisualization>(),
            _voice = _voice,
            // The game has said its name by then.
            _newcomerPause = 3.5f,
        });
    }

    private void AddLoading(SceneObject row)
    {
        var status = _strip.Add(new LoadStatusTaskHolder());
        var menu = _strip.Add(new ColoringMenuItemsVisualizationContainer { _menuItems = row.GetAllBelow<ColoringMenuItemVisualization>() });
        menu._loadComplete.Add(() => status.SetLoadStatus(true));
        // An empty row can still be left.
        menu._loadFailed.Add(() => status.SetLoadStatus(true));
        _started.Add(status.AddTask);
        _started.Add(menu.LoadAssets);
    }

    /// <summary>Two fingers may tap two pictures at once: the first one closes the others.</summary>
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
