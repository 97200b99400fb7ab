using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>Tells the child how to sail once the boat is out of its port, and has the hand show it to a child who waits.</summary>
internal sealed class SailHint : Hints<BoatDrag>
{
    internal HintHand _hand = null!;
    internal Narrator _narrator = null!;
    internal SoundClip _line = null!;

    /// <summary>Where a finger on the water shows best what it does.</summary>
    internal HandTarget _place;

    private bool _hasSailed;

    protected override void OnStart()
    {
        StartButtonBoats.OnShow += Tell;
        StartButtonBoats.OnStartGame += NoteStart;
    }

    protected override void OnDestroy()
    {
        StartButtonBoats.OnShow -= Tell;
        StartButtonBoats.OnStartGame -= NoteStart;
    }

    protected override BoatDrag? NextToTouch() => !_hasSailed && BoatDrag.instance is { isTouchable: true } boat ? boat : null;

    protected override void Show(BoatDrag boat) => _hand.Lead(_place).FadeIn().Down().Rest(2).Up().FadeOut().Rest(0.6f).Repeat();

    protected override void Hide() => _hand.Hide();

    private void Tell() => _narrator.SayNext(_line);

    private void NoteStart() => _hasSailed = true;
}
