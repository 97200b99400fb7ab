using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.ColoringBook;

/// <summary>A desk with the page in its middle, buttons to its left, and tools to its right.</summary>
internal sealed class PaintPictureScene : SceneDefinition
{
    /// <summary>Sorting order below a sticker that is carried from its strip to the paper.</summary>
    private const int HudOrder = SortingOrders.Carried - 10;

    private const float LostStickerVolume = 0.5f;

    /// <summary>Middle of the paper, a little to the left, since the tools' side is wider.</summary>
    private static readonly Vector2 _paperPlace = (-0.2f, 0);

    /// <summary>
    /// What feels the fingers that paint: the paper to all its edges, and beside it the desk with the buttons, from where small children
    /// start too. The corner stays free.
    /// </summary>
    private static readonly Rect _paperTouch = new(-7, -5.4f, 14.05f, 10.8f);
    private static readonly Rect _deskTouch = new(-8.2f, -5.4f, 1.2f, 8.4f);

    /// <summary>Distance of the corner buttons from the edges, in pixels.</summary>
    private static readonly Vector2 _buttonPlace = (30, 30);

    private static readonly Vector2 _buttonSize = (150, 150);

    /// <summary>The page that is opened brings its own.</summary>
    protected override IReadOnlyList<string> ArtFolders => [$"{Pack}/studio", $"{Pack}/tools", $"{Pack}/patterns", $"{Pack}/stickers"];

    protected override void Build(SceneObject root)
    {
        var camera = root.Add("Camera").Add(new Camera());
        root.AddBackdrop("studio-desk");
        var canvas = AddPaper(root);
        var fingers = canvas.Get<PaintingFingers>()!;
        var drawingSound = AddSounds(root, fingers);

        var hud = root.Add("Hud", new Canvas { Camera = camera, Order = HudOrder });
        var history = AddHistory(hud, canvas);
        fingers._painted.Add(history.MakeWay);
        var photo = AddButton(hud, "Photo", "button-photo", height: _buttonPlace.Y);
        // First, so that the photo shows all that is being painted.
        photo.Clicked.Add(fingers.LiftAll);
        var tools = ToolBox.AddTo(hud, canvas.Line, drawingSound);
        tools.OfType<StickerToolController>().Single().selectedSticker._pulledOut.Add(fingers.Carry);
        var hints = new PaintingHints
        {
            _canvas = canvas,
            _hand = root.AddHand(),
            _photo = PagePhotoOverlay.AddTo(root, photo, canvas),
            _done = AddDone(root, hud, canvas, photo),
            _tools = tools,
        };
        root.Add("Hints", hints);
        fingers._photo = hints._photo;
        fingers._painted.Add(hints.ReportPaint);
        fingers._workedOn.Add(hints.ReportWork);
        history._undo.Clicked.Add(hints.ExcuseTouch);
        history._redo.Clicked.Add(hints.ExcuseTouch);
        AddVoice(root);
    }

    private static PageCanvas AddPaper(SceneObject root)
    {
        var paper = root.Add("Paper", at: _paperPlace, ColliderFor(_paperTouch));
        paper.Add("Desk", ColliderFor(_deskTouch));
        var page = paper.Add(new SpriteRenderer { Material = new Material(PageCanvas.PaperShader) });
        var canvas = paper.Add(new PageCanvas { _paper = page });
        var sparkles = Sparkle.Stars();
        sparkles.Order = SortingOrders.Bursts;
        root.Add("Sparkles", sparkles);
        paper.Add(new PaintingFingers { _canvas = canvas, _sparkles = sparkles });
        return canvas;
    }

    private static BoxCollider ColliderFor(Rect area) => new() { Size = area.Size, Offset = area.Center };

    private static PaintingSoundOfDrag AddSounds(SceneObject root, PaintingFingers fingers)
    {
        var music = root.AddMusic("Music");
        music.Loops = false;
        music.SceneObject.Add(new RandomPlayingMusic
        {
            music = music,
            audioClips = [Sound("coloring-1"), Sound("coloring-2"), Sound("coloring-3")],
        });

        var sounds = root.Add("Sounds");
        sounds.Add(new SoundController { player = sounds.Add(new SoundSource()), defaultTapSound = Sound("tap") });
        var drawing = sounds.Add(new PaintingSoundOfDrag { soundOfPaint = sounds.Add(new SoundSource()) });
        fingers._painted.Add(drawing.SoundPlay);
        fingers._painted.Add(drawing.OnClick);
        var pickUp = Sound("pick-up");
        fingers._stickerTaken.Add(() => SoundController.instance?.PlaySound(pickUp, 1));
        var slideBack = Sound("slide-back");
        fingers._stickerLost.Add(() => SoundController.instance?.PlaySound(slideBack, LostStickerVolume));
        fingers._rested.Add(drawing.EndSoundOnDrag);
        return drawing;
    }

    private static HistoryButtons AddHistory(SceneObject hud, PageCanvas canvas) => hud.Add(new HistoryButtons
    {
        _canvas = canvas,
        _undo = AddButton(hud, "Undo", "button-undo", height: 600),
        _redo = AddButton(hud, "Redo", "button-redo", height: 430),
        _undoSound = Sound("undo"),
        _redoSound = Sound("redo"),
    });

    private static Button AddDone(SceneObject root, SceneObject hud, PageCanvas canvas, Button photo)
    {
        var done = new OpenSceneOnClickController { SceneName = ConstantScenesName.mainMenuName };
        root.Add(GameFrame.MakeInner("Done", "button-done", done));
        var corners = hud.Add(new SystemToolController
        {
            saveButton = done.SceneObject.Rect,
            saveButtonPosition = (_buttonPlace.X, -_buttonPlace.Y),
            cameraButton = photo.SceneObject.Rect,
            cameraButtonPosition = _buttonPlace,
        });
        done.Clicked.Add(corners.TapSaveButton);
        done.Clicked.Add(UIController.PlayClickSound);
        canvas._failed.Add(done.Click);
        return done;
    }

    private static Button AddButton(SceneObject hud, string name, string drawing, float height) =>
        hud.Add(name, LayoutRect.At(Alignment.BottomLeft, (_buttonPlace.X, height), _buttonSize),
            new FigureFrame { Figure = Figure(drawing) })
            .Add(new Button());

    private static void AddVoice(SceneObject root)
    {
        // The menu has said the name already.
        if (!MainMenuManager.IsFromColoring)
            root.AddNarrator("PaintPicture", (SpeechType.IntroductionStart, [PageSpeech.NameOf(PageCanvas.SelectedPage)]));
    }
}
