/*
 * Assembles the painting screen and joins its parts by events; Make hands out only the scene tree.
 * When a picture is completed, Remember stores that fact, moves the selection on and begins the
 * finale. The finale's Next button calls GoOn, which clears up and lets the show continue, and the
 * end of the show leads back to the strip of pictures. The order in the constructor matters: the
 * finale needs the pots, the voice and the show, and the hints need the painting rules and the
 * finale.
 */
using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.ColoringByTask;

/// <summary>The screen on which pictures are painted: one in its frame, and a row of paints below it.</summary>
internal sealed class Studio
{
    public const string Key = "ColoringStudio";

    /// <summary>Sorting order over the picture, and below trails and balloons.</summary>
    private const int FrameOrder = 100;

    private static readonly Vector2 _pictureSize = (13.6f, 8.4f);
    /// <summary>
    /// Shared by the frame and the finale's stars, so that the stars stay centred on the picture
    /// when it is moved.
    /// </summary>
    private static readonly Vector2 _picturePlace = (0, 0.9f);

    /// <summary>Pixels at both ends of the shelf, for the plant and the snail.</summary>
    private const float ShelfEnds = 270;

    private readonly SceneObject _studio = new("Studio", new ScreenRatio());
    private readonly ColoringStrategyCollection _ways = PlayModes.Make();
    private readonly ColoringCollectionHolder _pictures;
    private readonly SceneObject _picture;
    private readonly SceneObject _canvas;
    private readonly StudioVoice _voice;
    private readonly PaintPots _pots;
    private readonly ColoringVisualizationProvider _provider;
    private readonly PictureShow _show;
    private readonly PaintingRules _painting;
    private readonly PictureFinale _finale;

    private Studio()
    {
        // The collections and the provider must get this same instance, or what one of them sets
        // would not reach the other.
        var zoneCount = new RepeatableSequencedPurposeOrderModifier();
        _pictures = PictureCollections.Make(_ways, zoneCount);
        StudioWall.AddTo(_studio);
        var frame = _studio.Add("Frame", at: _picturePlace,
            new SpriteRenderer { Sprite = Content.Art("studio-frame"), Order = FrameOrder });
        _picture = frame.Add("Picture");
        _canvas = _studio.Add("Interface", new Canvas());
        _voice = StudioVoice.AddTo(_studio, _pictures, _ways);
        _pots = PaintPots.AddTo(_canvas);
        _pots._chosen.Add(_voice.SayValue);

        _provider = new ColoringVisualizationProvider { _pictureParent = _picture.Transform, _repeatableSequencedPurpose = zoneCount };
        _show = frame.Add(new PictureShow { _provider = _provider });
        _painting = new PaintingRules(_studio, _pictures, _show, _pots);
        _provider._distributeColoringGameplayData.Add(_ => _voice.Introduce());
        _finale = AddFinale();

        AddLayout(frame);
        AddMemory();
        AddHints();
        AddLoading();
        // The count is read whenever the trails ask, not now. Celebrating means that no zone is
        // left in the container.
        _picture.LeavesTrails(_studio.AddFingerTrails(_ways, isCelebrating: () => _painting.Zones.ColoringZones.Count == 0));
    }

    public static IReadOnlyList<string> ArtFolders => [$"{ColoringByTaskGame.Pack}/studio", "shared/particles", "shared/hand"];

    public static SceneObject Make() => new Studio()._studio;

    private PictureFinale AddFinale()
    {
        // The transition is looked up when the show ends, not while the studio is being built.
        _show._ended.Add(static () => ScreenTransition.instance!.LeadTo(PictureStrip.Key));
        return _studio.Add("Finale", new PictureFinale
        {
            _picture = _picture,
            _pots = _pots,
            _balloons = _studio.Add("Balloons").Add(new PictureBalloons()),
            _stars = _studio.Add("Stars", at: _picturePlace).Add(new PictureStars()),
            _voice = _voice,
            _buttons = FinaleButtons.AddTo(_canvas, next: GoOn, share: _picture.AddSharing(_pictureSize).BeginPassing),
            _fanfare = Content.Sound("right-big"),
        }).Get<PictureFinale>()!;
    }

    /// <summary>
    /// The order counts: the finale ends and the zones of the finished picture are closed before
    /// the show goes on, so that nothing of the old picture is left to meet the next one.
    /// </summary>
    private void GoOn()
    {
        _finale.End();
        _painting.CloseZones();
        _show.GoOn();
    }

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

    /// <summary>A picture is remembered as painted with its last zone, whatever the child does next.</summary>
    private void AddMemory()
    {
        // Setup waits for the awake event, and it has to run before Remember: until then the
        // holder has no list of tasks from which to take a name.
        var current = new PrefsGameplayIdHolder { _coloringCollectionHolder = _pictures };
        var painted = new PrefsFilter();
        var name = new PrefsGameplayIdSetter { _prefsFilter = painted, _prefsGameplayIdHolder = current };
        _studio.Add("Memory", current, painted, name).Add(new AwakeEventDispatcher())._awakened.Add(current.Setup);
        _painting.Tasks.TaskCompleted += _ => Remember();
        _painting.Tasks.TaskQueueCompleted += Remember;

        void Remember()
        {
            // The name is cached before the flag is saved, and the index moves on last. Moved
            // earlier, it would mark the next picture as painted. In a collection of five,
            // finishing index 3 stores the flag for 3 and selects 4; finishing 4 selects 0.
            name.DoAction();
            painted.SetCondition(true);
            current.SetNextId();
            _finale.Begin();
        }
    }

    /// <summary>The hand and a blinking zone come at once, until the child has seen how this way to play goes.</summary>
    private void AddHints()
    {
        // The first filter keeps its answer in the stored preferences, so it outlasts this visit.
        // The second is made anew with each studio and is set by the first right answer.
        var (tutorial, hasPainted) = (new PrefsFilter(), new ToggledFilter());
        var key = new HintStrategyPrefsSetter { _strategies = _ways, _prefsFilter = tutorial };
        var lesson = new StartFingerHint { _tutorialStatus = tutorial, _activeStatus = hasPainted };
        lesson._tutorialComplete.Add(() => tutorial.SetCondition(true));

        // One transform with two users: the position setter gets it as its finger, and the hints
        // get it as their spot. As a child of the picture it moves along with it.
        var spot = _picture.Add("Spot").Transform;
        var finger = new FingerGameplayPositionSetter { _finger = spot, _freeColoringZones = _painting.Zones };
        var hints = new ZoneHints
        {
            _hand = _studio.AddHand(),
            _handAbove = _studio.AddHand(angle: 170),
            _zones = _painting.Zones,
            _blink = _painting.Blink,
            _finger = finger,
            _spot = spot,
            _pots = _pots,
            _balloons = _finale._balloons,
            _next = _finale._buttons.Find("Next")!.Transform,
            _tutorialStatus = tutorial,
        };
        // Only a right answer marks the child as having painted. A wrong one is reported to the
        // hints and leaves that filter as it was.
        _painting.Tasks.ActionDone += _ =>
        {
            hasPainted.SetCondition(true);
            hints.ReportAnswer(isRight: true);
        };
        _painting.Tasks.ActionFail += _ => hints.ReportAnswer(isRight: false);
        _pots._chosen.Add(hints.ReportPaint);

        // A press on a paint is passed to the blinking, the finger and the lesson, so that all
        // three go by the same paint.
        var paint = new SelectPaintButtonListener();
        paint._editorEvent.Add(_painting.Blink.PaintButtonPressed);
        paint._editorEvent.Add(finger.PaintButtonPressed);
        paint._editorEvent.Add(lesson.PaintButtonPressed);
        // The tutorial filter gets its name on awakening, which must happen before the lesson or
        // the hints ask it anything.
        _studio.Add("Hints", tutorial, hasPainted, key, lesson, finger, paint, hints)
            .Add(new AwakeEventDispatcher())._awakened.Add(key.SetPrefsNameByKey);
    }

    /// <summary>The studio is shown with its first picture in it. Without one it leads back.</summary>
    private void AddLoading()
    {
        // The task is added at the start event and is over once a picture is there or has failed.
        // A failure also reports true, because the status tells that the waiting is over and not
        // that a picture came; otherwise the loading would never end.
        var status = _studio.Add(new LoadStatusTaskHolder());
        _studio.Add(new StartEventDispatcher())._started.Add(status.AddTask);
        _provider._initialized.Add(_ => status.SetLoadStatus(true));
        _provider._pictureFailed.Add(_ =>
        {
            // The way back is asked for before the loading is reported as over, so the new
            // destination is already known by then.
            ScreenTransition.instance!.LeadTo(PictureStrip.Key);
            status.SetLoadStatus(true);
        });
    }
}
