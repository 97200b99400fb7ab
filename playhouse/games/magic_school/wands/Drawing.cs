using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

/// <summary>The game of the wands: whoever picks one traces three shapes in its colors, and earns it.</summary>
public sealed partial class Drawing : Component
{
    private const int PathCount = 3;

    /// <summary>All shapes that may come; at least three.</summary>
    internal PathLine[] _paths = [];

    /// <summary>Where the drawn shapes appear for the ending.</summary>
    internal Transform _showUpStartPosition = null!;

    /// <summary>Where each of them flies from there.</summary>
    internal Transform[] _showUpPositions = [];
    internal ScreenInternalID _wandPopUp;

    /// <summary>As wide as the line.</summary>
    internal Bitmap _brushTexture = null!;
    internal SceneObject? _onLinesDrawCompleteEffect;
    internal SceneObject? _onLinesCombineEffect;

    /// <summary>Seconds until the hand shows how the shape is traced.</summary>
    internal float _tutorialStartDeleay = 5;
    internal TutorialFinger _tutorialFinger = null!;

    /// <summary>Knows a child who needs the hand to stay.</summary>
    internal HandCaller? _caller;

    /// <summary>Follows the line's end.</summary>
    internal Transform? _particleSystem;

    /// <summary>Heard from the start of each stroke to its end. It is alone in its group, which fades out as a whole.</summary>
    internal SoundPlayerItem? _drawSound;

    internal readonly SceneEvent ShowShape = new();
    internal readonly SceneEvent CompleteShape = new();
    internal readonly SceneEvent CompleteAllShapes = new();
    internal readonly SceneEvent StartFinalAnimation = new();
    internal readonly SceneEvent MoveWandToScroll = new();

    /// <summary>The panel has counted the wand. From now on the child may ask for the next one.</summary>
    internal readonly SceneEvent _wandCounted = new();

    private readonly PathLine[] _rndPaths = new PathLine[PathCount];
    private ColorSet[] _colors = [];
    private int _currentPathIndex;
    private float _lineDiameter;

    /// <summary>Null before a wand is picked and after it is earned.</summary>
    private PathLine? _line;

    /// <summary>Whether there is a shape that can be drawn.</summary>
    private bool _isDrawingStarted;

    /// <summary>The shape that is seen, from its arrival until it vanishes; in the ending the first of them.</summary>
    internal PathLine? ShownShape => Array.Find(_paths, shape => shape.SceneObject.Active);

    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<StartDrawingGameSignal>(), StartDrawing);
        ListenUntilDisabled(Signals.Get<StopMagicWandFinalAnimationSignal>(), StopFinalEffects);
        ListenUntilDisabled(Signals.Get<SetupMagicWandFinalAnimationSignal>(), SetupMagicWandAnimation);
        ListenUntilDisabled(Signals.Get<ShowTutorialSignal>(), StartTutorialImmediately);
        ListenUntilDisabled(Gestures.TouchStart, OnTouchStart);
        ListenUntilDisabled(Gestures.Drag, OnDrag);
        ListenUntilDisabled(Gestures.TouchUp, OnTouchUp);
    }

    protected override void OnStart()
    {
        _lineDiameter = _brushTexture.Width / Screen.PixelsPerUnit;
        ActivateParticles(false);
        foreach (var path in _paths)
            path.PrepareGuide();
        _wandPopUp.Show();
        EarnedElement.HidePanel();
    }

    /// <summary>Ignored until the wand that was picked before is earned.</summary>
    /// <param name="colors">One for each shape.</param>
    public void StartDrawing(ColorSet[] colors)
    {
        if (_line != null)
            return;
        _currentPathIndex = 0;
        _colors = colors;
        _magicWandType = null;
        var shapes = new RandomIndex(_paths.Length);
        for (var i = 0; i < PathCount; i++)
            _rndPaths[i] = _paths[shapes.GetRandomIndex()];
        ShowLine();
    }

    /// <summary>The shape is drawn.</summary>
    public void OnLineFilled()
    {
        _currentPathIndex++;
        CompleteShape.Raise();
        _line!.Hide(1, _currentPathIndex < PathCount ? ShowLine : CombineShapes);
    }

    private void ShowLine()
    {
        ClearLines();
        _line = _rndPaths[_currentPathIndex];
        _line.SetUpDrawing(_colors[_currentPathIndex], _brushTexture);
        _coverage.LineRadiusTime = _lineDiameter / _line.FullLength * 0.5f;
        _line.Show(1, StartTutorialWithDelay);
        _isDrawingStarted = true;
        ShowShape.Raise();
    }
}
