namespace Playhouse.Games.ColoringBook;

/// <summary>Lead back and forth between the steps of the painting, and are pale while there is none.</summary>
internal sealed class HistoryButtons : Component
{
    internal PageCanvas _canvas = null!;
    internal Button _undo = null!;
    internal Button _redo = null!;
    internal SoundClip? _undoSound;
    internal SoundClip? _redoSound;

    protected override void OnWake()
    {
        _undo.Clicked.Add(() => Step(_canvas.Undo, _undoSound));
        _redo.Clicked.Add(() => Step(_canvas.Redo, _redoSound));
    }

    protected override void OnFrame()
    {
        _undo.Interactable = _canvas.Sheet is { CanUndo: true };
        _redo.Interactable = _canvas.Sheet is { CanRedo: true };
    }

    private static void Step(Action step, SoundClip? sound)
    {
        step();
        SoundController.instance?.PlaySound(sound, 1);
    }
}
