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

    /// <summary>Seen while the hand's finger is down: it keeps pressing, and doesn't tap.</summary>
    internal SceneObject _press = null!;

    private const float PressDuration = 4.5f;

    private bool _hasSailed;

    /// <summary>Before the child has sailed, and while there is something to watch, no other hand is needed.</summary>
    public bool LetsOthersHelp => _hasSailed && !IsWatching;

    private static bool IsWatching => ConstuctorManager.instance is { IsSailing: true };

    protected override bool CountsTouches => false;

    protected override void OnStart()
    {
        ListenUntilDestroyed(StartButtonBoats.OnShow, Tell);
        ListenUntilDestroyed(StartButtonBoats.OnStartGame, NoteStart);
    }

    protected override BoatDrag? NextTarget() =>
        !_hasSailed && !IsWatching && Island.IsSeaSeen && BoatDrag.instance is { isTouchable: true } boat ? boat : null;

    protected override void Show(BoatDrag boat) => _hand.BeginGesture(_place)
        .FadeIn().Down().Call(() => _press.Active = true)
        .Rest(PressDuration).Up().Call(() => _press.Active = false)
        .FadeOut().Rest(0.6f).Repeat();

    protected override void Hide()
    {
        _hand.Hide();
        _press.Active = false;
    }

    private void Tell() => _narrator.SayNext(_line);

    private void NoteStart() => _hasSailed = true;
}
