using Playhouse.Gameplay;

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
    private const float Rest = 0.2f;

    private ByTimeRestriction _rest = null!;

    /// <summary>Steps that quick taps have left to take. Fewer than 0 lead back.</summary>
    private int _ahead;
    private int? _seenVersion;

    protected override void OnWake()
    {
        _rest = SceneObject.Add(new ByTimeRestriction { _delay = Rest });
        _undo.Clicked.Add(() => Step(-1, _undoSound));
        _redo.Clicked.Add(() => Step(1, _redoSound));
    }

    protected override void OnFrame()
    {
        // What is painted meanwhile stays.
        if (_canvas.Sheet?.Version != _seenVersion)
            _ahead = 0;
        GoOn();
        _undo.Interactable = _canvas.Sheet is { CanUndo: true };
        _redo.Interactable = _canvas.Sheet is { CanRedo: true };
    }

    private void Step(int step, SoundClip? sound)
    {
        _ahead += step;
        GoOn();
        SoundController.instance?.PlaySound(sound, 1);
    }

    private void GoOn()
    {
        if (_ahead != 0 && _rest.IsPermitted())
        {
            if (_ahead < 0)
                _canvas.Undo();
            else
                _canvas.Redo();
            _ahead -= Math.Sign(_ahead);
        }
        _seenVersion = _canvas.Sheet?.Version;
    }
}
