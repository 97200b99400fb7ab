namespace Playhouse.Games.MagicSchool;

// What the child's finger does, until the shape is whole.
public partial class Drawing
{
    /// <summary>In units: how far from the path a stroke may start, and how far one step may lead along it.</summary>
    internal const float MinTouchOffset = 1;

    /// <summary>How much of a shape's length may be missing.</summary>
    private const float Epsilon = 0.05f;
    private const int FillSteps = 10;

    private readonly PathCoverage _coverage = new();

    /// <summary>The finger came before the shape was there, and its stroke begins wherever it is by then.</summary>
    private bool _isEarly;

    /// <summary>The finger came while the hand leads, and is not to disturb that by a tap or a drag beside the path.</summary>
    private bool _mayBeIdle;

    /// <summary>Null while no finger is down that began at the path.</summary>
    private PathStroke? _stroke;

    /// <summary>While the shape grows, a scribble in its middle would be its whole line.</summary>
    private bool CanTrace => _isDrawingStarted && _line!.IsGrown;

    public void ClearLines() => _coverage.ClearLines();

    /// <summary>The share of the present shape that is drawn.</summary>
    public float GetDrawedLineLength() => _coverage.GetDrawedLineLength();

    /// <summary>Draws the whole shape, which hides the small gaps that the child left.</summary>
    public IEnumerator<Wait> FinalFullDraw()
    {
        _line!.StartDrag(ToScreen(_line.Path.At(0, PathEnd.Loop)));
        for (var i = 1; i <= FillSteps; i++)
        {
            _line.ProcessDrag(ToScreen(_line.Path.At(i / (float)FillSteps - 0.01f, PathEnd.Loop)));
            yield return Wait.NextFrame;
        }
        OnLineFilled();
    }

    private static Vector2 ToScreen(Vector3 place) => Camera.Main!.ToScreen(place);

    private bool IsAtPath(Vector2 finger) => Vector2.Distance(finger, _line!.Path.At(_line.Path.ShareNear(finger))) <= MinTouchOffset;

    private void OnTouchStart(Gesture gesture)
    {
        _isEarly = !CanTrace;
        _mayBeIdle = IsLed;
        if (!_isEarly && !_mayBeIdle)
            BeginStroke(gesture.Position);
    }

    private void BeginStroke(Vector2 touch)
    {
        var finger = Camera.Main!.ToWorld(touch);
        _stroke = null;
        if (!IsAtPath(finger))
            return;
        StopTutorial();
        _stroke = new PathStroke(_line!, _coverage);
        _stroke.Begin(finger);
        _drawSound?.Play();
    }

    private void OnDrag(Gesture gesture)
    {
        if (_mayBeIdle && IsIdle(gesture))
            return;
        InterruptTutorial();
        if ((_isEarly || _mayBeIdle) && CanTrace)
        {
            BeginStroke(_isEarly ? gesture.Position : gesture.StartPosition);
            _isEarly = _mayBeIdle = false;
        }
        if (_stroke?.Follow(Camera.Main!.ToWorld(gesture.Position)) is not { } place)
            return;
        ActivateParticles(true);
        SetParticlesPosition(place);
    }

    private bool IsIdle(Gesture gesture) => Vector2.Distance(gesture.StartPosition, gesture.Position) <= Pointers.TapSlip
        || (CanTrace && !IsAtPath(Camera.Main!.ToWorld(gesture.StartPosition)));

    private void OnTouchUp(Gesture gesture)
    {
        if (_stroke is { } stroke)
            EndStroke(stroke);
        // The finger that picked the wand is lifted while the shape still grows.
        if (CanTrace)
            StartTutorialWithDelay();
    }

    private void EndStroke(PathStroke stroke)
    {
        _stroke = null;
        ActivateParticles(false);
        var isMoreThanTap = stroke.End();
        if (_drawSound is { } sound)
            SoundSet.Find(sound.Sound.SoundGroupName.Name)?.FadeOut(0.5f);
        _caller?.Report(isRight: isMoreThanTap);
        if (MathF.Abs(GetDrawedLineLength() - 1) > Epsilon)
            return;
        _isDrawingStarted = false;
        StartCoroutine(FinalFullDraw());
    }
}
