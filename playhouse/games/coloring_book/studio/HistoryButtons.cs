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

    protected override void OnWake()
    {
        _rest = SceneObject.Add(new ByTimeRestriction { _delay = Rest });
        _undo.Clicked.Add(() => Step(_canvas.Undo, _undoSound));
        _redo.Clicked.Add(() => Step(_canvas.Redo, _redoSound));
    }

    protected override void OnFrame()
    {
        _undo.Interactable = _canvas.Sheet is { CanUndo: true };
        _redo.Interactable = _canvas.Sheet is { CanRedo: true };
    }

    private void Step(Action step, SoundClip? sound)
    {
        if (_rest.IsPermitted())
            step();
        SoundController.instance?.PlaySound(sound, 1);
    }
}
