using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Shows how to carry a penguin to a free place, except while the giant laughs.</summary>
public sealed class PenguinHintProvider : IslandHintProvider
{
    internal PenguinBand _band = null!;
    internal SleepingGiant _giant = null!;

    private const float CarrySeconds = 1.6f;

    /// <summary>So high that the pale penguin passes over the heads of the others.</summary>
    private const float PixelsOver = 340;

    internal override int Done => _band.CountTaken();

    protected override void OnWake() => _band._onFinale.Add(NoteEnd);

    internal override Transform? Next() => _giant.IsAwake || _band.FreePlace == null ? null : _band.Waiting?.Transform;

    internal override void Show(HintHand hand)
    {
        if (_band is not { Waiting: { } penguin, FreePlace: { } place })
            return;
        BringForward(penguin.Transform);
        // It is seen there, too.
        penguin.SetOrder(ObjectDrag.FreeOrder + 1);
        hand.BeginGesture(penguin.Transform).FadeIn().Down().Take().Rest(0.4f).MoveOver(place.Transform, PixelsOver, CarrySeconds)
            .Up().Rest(0.3f).FadeOut().Rest(0.4f).Repeat();
    }
}
