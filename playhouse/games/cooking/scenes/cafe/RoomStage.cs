/*
 * Plays the way into a room and back as two timed routines. Enter rolls the chosen trolley to the
 * middle, swaps it for the worktop and makes the room; Leave releases the room, folds the worktop
 * and sends the trolleys home. _trolley and _room carry the choice from one to the other, so Leave
 * needs an Enter that has run to its end.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>The middle of the café, where a trolley unfolds into its room, and folds up again.</summary>
internal sealed class RoomStage : Component
{
    internal Trolley[] _trolleys = [];
    internal Worktop _worktop = null!;
    internal Views _views = null!;
    internal Cafe _cafe = null!;
    internal SequencedRelease _release = null!;

    /// <summary>Seconds.</summary>
    public const float RollTime = 0.6f;

    private Trolley? _trolley;
    private SceneObject? _room;

    public void Enter(Trolley trolley)
    {
        _trolley = trolley;
        StartRoutine(Unfold(trolley));
    }

    public void Leave() => StartRoutine(Fold());

    private IEnumerator<Wait> Unfold(Trolley trolley)
    {
        CafeSignals.Send<MiniGamesChannel.EffectBeganSignal>();
        Content.Sound("trolley-roll").PlayOnce();
        _views.Show(trolley._room.View);
        // The others leave on the side where they stand, by a whole picture width. If the trolley
        // at -2.3 is chosen, the one at -6.9 rolls to -26.1 and the one at 2.3 to 21.5.
        foreach (var other in _trolleys)
            if (other != trolley)
                other.RollTo(other.Transform.LocalPosition.X + CafePlaces.Width * MathF.Sign(other.Transform.LocalPosition.X - trolley.Transform.LocalPosition.X));
        trolley.RollTo(0);
        yield return Wait.Seconds(RollTime);

        Content.Sound("trolley-unfold").PlayOnce();
        trolley.SceneObject.Active = false;
        _worktop.Unfold(trolley._room.Color);
        yield return Wait.Seconds(Worktop.Time);

        _room = trolley._room.Template(_cafe).Make(SceneObject);
        yield return Wait.NextFrame;
        CafeSignals.Send<MiniGamesChannel.EffectEndedSignal>();
        _cafe.Tasks.BeginTask();
        CafeSignals.Send<MiniGamesChannel.ShowButtonsSignal>();
    }

    private IEnumerator<Wait> Fold()
    {
        _release._objectsToRelease = [_room!];
        _release.Begin();
        Content.Sound("trolley-fold").PlayOnce();
        _worktop.Fold();
        yield return Wait.Seconds(Worktop.Time);

        // Hidden since Unfold; it stands at X 0 and rolls home from there with the rest.
        _trolley!.SceneObject.Active = true;
        Content.Sound("trolley-roll").PlayOnce();
        foreach (var trolley in _trolleys)
            trolley.RollHome();
        yield return Wait.Seconds(RollTime);

        CafeSignals.Send<MiniGamesChannel.ReturnEndedSignal>();
        CafeSignals.Send<MiniGamesChannel.ShowButtonsSignal>();
    }
}
