using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.ColoringByTask;

/// <summary>The screen on which pictures are painted: one in its frame, and a row of paints below it.</summary>
internal sealed class Studio
{
    public const string Key = "ColoringStudio";

    /// <summary>Over the picture, below fingers' trails and balloons.</summary>
    private const int FrameOrder = 100;

    private static readonly Vector2 _pictureSize = (13.6f, 8.4f);
    private static readonly Vector2 _picturePlace = (0, 0.9f);

    /// <summary>Pixels at both ends of the shelf, for the plant and the snail.</summary>
    private const float ShelfEnds = 270;

    private readonly SceneObject _studio = new("Studio", new ScreenRatio());
    private readonly ColoringStrategyCollection _ways = WaysToPlay.Make();
    private readonly RepeatableSequencedPurposeOrderModifier _zoneCount = new();
    private readonly ColoringCollectionHolder _pictures;
    private readonly SceneObject _picture;
    private readonly SceneObject _canvas;
    private readonly StudioVoice _voice;
    private readonly PaintPots _pots;
    private readonly PictureShow _show;
    private readonly PictureFinale _finale;

    private readonly SoundClip _clink = Content.Sound("pot");

    private readonly FreeColoringZonesHolder _zones = new();
    private readonly HintBlink _blink;
    private readonly TextHider _values = new() { _duration = 0.3f };
    private readonly ZoneColliderToggle _colliders = new();
    private readonly ColoringActionObserver _answers;
    private readonly ColoringVisualizationProvider _provider;
    private readonly ColoringTaskHandler _tasks;

    /// <summary>Id of the zone that was tapped last.</summary>
    private int _tapped;

    private Studio()
    {
        _pictures = PictureCollections.Make(_ways, _zoneCount);
        StudioWall.Add(_studio);
        var frame = _studio.Add("Frame", at: _picturePlace, new SpriteRenderer { Sprite = Content.Art("studio-frame"), Order = FrameOrder });
        _picture = frame.Add("Picture");
        _canvas = _studio.Add("Interface", new Canvas());
        _voice = StudioVoice.Add(_studio, _pictures, _ways);
        _pots = PaintPots.Add(_canvas);

        _blink = new HintBlink { _freeColoringZones = _zones, _sequenceData = new SequenceData { _duration = 0.6f, _loopsCount = -1, _loopingType = Loop.BackAndForth } };
        _answers = new ColoringActionObserver { _freeColoringZones = _zones };
        _provider = new ColoringVisualizationProvider { _pictureParent = _picture.Transform, _repeatableSequencedPurpose = _zoneCount };
        _tasks = new ColoringTaskHandler { _taskDataCollection = _pictures, _actionsObserver = _answers };
        _show = frame.Add(new PictureShow { _provider = _provider });
        _finale = AddFinale();

        AddLayout(frame);
        AddMemory();
        AddTasks();
        AddHints();
        AddLoading();
        _picture.LeavesTrails(_studio.AddFingerTrails(_ways, isCelebrating: () => _zones.ColoringZones.Count == 0));
    }

    public static IReadOnlyList<string> ArtFolders => [$"{ColoringByTaskGame.Pack}/studio", "shared/particles", "shared/hand"];

    public static SceneObject Make() => new Studio()._studio;

    private void AddLayout(SceneObject frame)
    {
        var layout = _studio.Add(new UIColoringConfigure
        {
            _uiObjectsData = new UiObjectsData(new UIObjectPositionData(RatioType.HD, ShelfEnds, FrameSize: Vector3.One)),
            _frame = frame.Transform,
            _rectPaintButtons = _pots.SceneObject.Rect,
        });
        _studio.Add(new StartEventDispatcher())._started.Add(layout.Configure);
    }

    /// <summary>The order of these calls matters: what is painted leaves the lists in which the others look for it.</summary>
    private void AddTasks()
    {
        var reactions = new ColoringProvider { _visualizationProvider = _provider };
        var visualization = new SingleTaskVisualizationHandler { _taskHandler = _tasks, _taskActionVisualizerProvider = reactions };
        visualization._initialized.Add(_show.Show);
        visualization._taskCompleted.Add(_show.Prepare);

        _provider._initialized.Add(ShowZones);
        _provider._distributeColoringGameplayData.Add(ShowPaints);
        _provider._answerSelected.Add(Answer);
        _tasks.ActionDone += _ =>
        {
            _values.ZonePainted();
            _pots.Closing.ZonePainted();
            _zones.ZonePainted();
        };
        _answers._paintMissing.Add(ShowPaintsAgain);
        var lid = Content.Sound("lid");
        _pots.Closing._disableButton.Add(() => lid.PlayOnce());
        _pots._chosen.Add(Speak);
        _studio.Add("Tasks", _zones, _blink, _values, _colliders, _answers, _provider, reactions, visualization, _tasks, new BeginsTasks());
    }

    private void ShowZones(IColoringZonesContainer zones)
    {
        _zones.Setup(zones);
        _pots.Closing.Setup(zones);
        _values.SetColoringZone(zones);
        _colliders.SetColoringZone(zones);
        _blink.Setup();
        foreach (var zone in zones.ColoringZones)
            zone.FitValue();
    }

    private void ShowPaints(ColoringGameplayData picture)
    {
        _answers.ForgetPaint();
        _pots.Show(picture);
        _show.Lower();
        _voice.Introduce();
    }

    private void Answer(int zone)
    {
        _tapped = zone;
        _blink.StopBlink();
        _zones.ZonePressed(zone);
        _pots.Closing.ZonePainted(zone);
        _values.SetColoringZone(zone);
        _answers.CollectIdentifierColoringZone(zone);
        _answers.CheckAction();
    }

    /// <summary>The value that was touched hops, and so do all paints, of which one has it.</summary>
    private void ShowPaintsAgain()
    {
        _clink.PlayOnce();
        var value = _zones.GetColoringZoneByInstanceId(_tapped)!.ZoneExerciseText.Transform;
        value.Scale = Vector3.One;
        value.ScaleTo(1.35f, 0.15f).Loops(2, Loop.BackAndForth);
        _pots.Beckon();
    }

    private void Speak(ColoringButtonRichText paint)
    {
        // The last pot is chosen once more as it closes.
        if (!_pots.HasPaintsLeft)
            return;
        _clink.PlayOnce();
        _voice.SayValue(paint);
    }

    /// <summary>A picture is remembered as painted with its last zone, whatever the child does next.</summary>
    private void AddMemory()
    {
        var current = new PrefsGameplayIdHolder { _coloringCollectionHolder = _pictures };
        var painted = new PrefsFilter();
        var name = new PrefsGameplayIdSetter { _prefsFilter = painted, _prefsGameplayIdHolder = current };
        _studio.Add("Memory", current, painted, name).Add(new AwakeEventDispatcher())._awakened.Add(current.Setup);
        _tasks.TaskCompleted += _ => Remember();
        _tasks.TaskQueueCompleted += Remember;

        void Remember()
        {
            name.DoAction();
            painted.SetCondition(true);
            current.SetNextId();
            _finale.Begin();
        }
    }

    /// <summary>The hand and a blinking zone come at once, until the child has seen how this way to play goes.</summary>
    private void AddHints()
    {
        var (tutorial, hasPainted) = (new PrefsFilter(), new ToggledFilter());
        var key = new HintStrategyPrefsSetter { _strategies = _ways, _prefsFilter = tutorial };
        var lesson = new StartFingerHint { _tutorialStatus = tutorial, _activeStatus = hasPainted };
        lesson._tutorialComplete.Add(() => tutorial.SetCondition(true));

        var spot = _picture.Add("Spot").Transform;
        var finger = new FingerGameplayPositionSetter { _finger = spot, _freeColoringZones = _zones };
        var hints = new ZoneHints
        {
            _hand = _studio.AddHand(),
            _handAbove = _studio.AddHand(angle: 170),
            _zones = _zones,
            _blink = _blink,
            _finger = finger,
            _spot = spot,
            _pots = _pots,
            _next = _finale._buttons.Find("Next")!.Transform,
            _tutorialStatus = tutorial,
        };
        _tasks.ActionDone += _ =>
        {
            hasPainted.SetCondition(true);
            hints.NoteAnswer(isRight: true);
        };
        _tasks.ActionFail += _ => hints.NoteAnswer(isRight: false);

        var paint = new SelectPaintButtonListener();
        paint._editorEvent.Add(_blink.PaintButtonPressed);
        paint._editorEvent.Add(finger.PaintButtonPressed);
        paint._editorEvent.Add(lesson.PaintButtonPressed);
        _studio.Add("Hints", tutorial, hasPainted, key, lesson, finger, paint, hints)
            .Add(new AwakeEventDispatcher())._awakened.Add(key.SetPrefsNameByKey);
    }

    private PictureFinale AddFinale()
    {
        var buttons = _canvas.Add(new SceneObject("Ways on", LayoutRect.Fill()) { Active = false });
        var next = AddButton(buttons, "Next", "button-next", (0, 4), size: 200);
        Breathe(next.SceneObject);
        next.Clicked.Add(() =>
        {
            _finale.End();
            _colliders.ToggleZoneColliders(false);
            _show.GoOn();
        });
        var share = AddButton(buttons, "Share", "button-share", (230, 18), size: 130);
        share.Clicked.Add(_picture.AddSharing(_pictureSize).BeginPassing);
        _show._ended.Add(static () => ScreenCurtain.instance!.LeadTo(PictureStrip.Key));
        return _studio.Add("Finale", new PictureFinale
        {
            _picture = _picture,
            _pots = _pots,
            _balloons = _studio.Add("Balloons").Add(new PictureBalloons()),
            _stars = _studio.Add("Stars", at: _picturePlace).Add(new PictureStars()),
            _voice = _voice,
            _buttons = buttons,
            _fanfare = Content.Sound("right-big"),
        }).Get<PictureFinale>()!;
    }

    private static void Breathe(SceneObject button)
    {
        var breath = button.Add(new BounceScaler
        {
            _selfTransform = button.GetBelow<Figure>(Search.All)!.Transform,
            _scaleData = new ScaleData { _scales = [(1.08f, 1.08f), (1, 1)], _duration = 1.6f, _easeType = Ease.InOutSine, _loopCount = -1, _isRelative = false },
        });
        button.Add(new EnableEventDispatcher())._enabled.Add(breath.SetScale);
    }

    private static Button AddButton(SceneObject parent, string name, string drawing, Vector2 at, float size)
    {
        var button = new Button();
        button.Clicked.Add(UIController.PlayClickSound);
        parent.Add(name, LayoutRect.At(Alignment.Bottom, at, (size, size)), button, new FigureFrame { Figure = Content.Figure(drawing) }, new PopsIn());
        return button;
    }

    /// <summary>The studio is shown with its first picture in it. Without one it leads back.</summary>
    private void AddLoading()
    {
        var status = _studio.Add(new LoadStatusTaskHolder());
        _studio.Add(new StartEventDispatcher())._started.Add(status.AddTask);
        _provider._initialized.Add(_ => status.SetLoadStatus(true));
        _provider._pictureFailed.Add(_ =>
        {
            ScreenCurtain.instance!.LeadTo(PictureStrip.Key);
            status.SetLoadStatus(true);
        });
    }
}
