namespace Playhouse.Games.Boats;

/// <summary>Shows a child who rests at an island which button opens it: once at each that hasn't been open yet.</summary>
internal sealed class VisitHint : SeaHint<OnObjectClick>
{
    internal VisitButton _button = null!;

    private readonly List<OnObjectClick> _known = [];

    /// <summary>Boat and child rest at an island that comes before the way on.</summary>
    public bool IsDue => Next != null && (Shown != null || (IsAtRest && IsPauseOver));

    private OnObjectClick? Next => _button.Island is { } island && (island == Shown || !_known.Contains(island)) ? island : null;

    // Before the invitation to sail on.
    protected override void OnWake() => _newcomerPause = 3;

    protected override void OnStart() => ListenUntilDestroyed(Island.onOpenAction, NoteOpened);

    protected override OnObjectClick? Find(BoatDrag boat) => Next;

    protected override void Show(OnObjectClick island)
    {
        _known.Add(island);
        _hand.Tap(_button._button.Transform);
    }

    private void NoteOpened() => _known.Add(Island.opened!.Get<OnObjectClick>()!);
}
