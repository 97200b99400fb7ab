namespace Playhouse.Games.ColoringBook;

/// <summary>Lead back and forth between the steps of the painting, and are pale while there is none.</summary>
internal sealed class HistoryButtons : Component
{
    internal PageCanvas _canvas = null!;
    internal Button _undo = null!;
    internal Button _redo = null!;
    internal SoundClip? _undoSound;
    internal SoundClip? _redoSound;

    /// <summary>Seconds between two steps. A child who drums on the buttons must not make a large area flash.</summary>
    private const float Rest = 0.25f;

    /// <summary>The same when something was painted in between: one hand may fill again and again what the other one takes back.</summary>
    private const float RestWithPaint = 0.5f;

    private float _rest = Rest;
    private float _stepTime = float.NegativeInfinity;

    /// <summary>Steps that quick taps have left to take. Fewer than 0 lead back.</summary>
    private int _ahead;

    protected override void OnWake()
    {
        _undo.Clicked.Add(() => Step(-1, _undoSound));
        _redo.Clicked.Add(() => Step(1, _redoSound));
        _canvas._finishing.Add(TakeAll);
    }

    protected override void OnFrame()
    {
        GoOn();
        _undo.Interactable = _canvas.Sheet is { CanUndo: true };
        _redo.Interactable = _canvas.Sheet is { CanRedo: true };
    }

    /// <summary>A tool has met the paper. What it paints stays, whatever was left to take.</summary>
    public void MakeWay()
    {
        _ahead = 0;
        _rest = RestWithPaint;
    }

    private void Step(int step, SoundClip? sound)
    {
        // Taps beyond the last step are owed nothing.
        if (_canvas.Sheet is { } sheet)
            _ahead = Math.Clamp(_ahead + step, -sheet.StepsBack, sheet.StepsForth);
        GoOn();
        SoundController.instance?.PlaySound(sound, 1);
    }

    private void GoOn()
    {
        if (_ahead == 0 || Clock.Time < _stepTime + _rest)
            return;
        Take();
        _stepTime = Clock.Time;
        _rest = Rest;
    }

    private void TakeAll()
    {
        while (_ahead != 0)
            Take();
    }

    private void Take()
    {
        if (_ahead < 0)
            _canvas.Undo();
        else
            _canvas.Redo();
        _ahead -= Math.Sign(_ahead);
    }
}
