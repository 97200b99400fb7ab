/*
 * Plays the whole feeding scene with simulated fingers: treats go to the guests that wish for them
 * while fruit is picked from a basket. PlayToTheEnd does the three rounds up to the celebration
 * and returns the wishes it met, so that two games can be compared. The other tests look at a
 * single mistake or at an idle child.
 */
using Director;
using Director.Trials.Feeding;
using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

// Only one window at a time.
[Collection(nameof(MeadowTests))]
public sealed class FeedingTrialTests : IDisposable
{
    private readonly Show _show = new("FeedingTrial");
    /// <summary>
    /// Field initializers run from top to bottom, so the show has to be opened above before
    /// anything can be found in it.
    /// </summary>
    private readonly Guest[] _guests = [.. Scenes.FindAll<Guest>()];
    private readonly Basket _basket = Scenes.Find<Basket>()!;

    public void Dispose() => _show.Dispose();

    [Fact]
    public void Two_tasks_are_played_side_by_side_to_the_celebration_and_again_with_other_wishes()
    {
        var first = PlayToTheEnd();
        _show.PlayUntil(() => Scenes.Find("Replay") != null);
        _show.Play(0.6f);
        _show.Tap("Replay");
        // The lists are compared item by item, so one different wish in the second game is enough.
        Assert.NotEqual(first, PlayToTheEnd());
        Assert.Empty(_show.Errors);
    }

    [Fact]
    public void The_hand_shows_both_tasks_and_a_mistake_in_one_changes_neither()
    {
        var hand = Scenes.Find<HintHand>()!;
        var (treat, fruit) = (_guests[0].Treat!, _basket.Next!);
        // The treat comes twice, since the hand must return to the first task after showing the
        // second.
        foreach (var thing in (SceneObject[])[treat, _guests[0].SceneObject, fruit, treat])
            _show.PlayUntil(() => hand.Alpha == 1 && Vector2.Distance(Camera.Main!.ToScreen(thing.Transform.Position), hand.Position) < 1);

        var home = treat.Transform.Position;
        _show.Drag(On(treat), On(_guests[1].SceneObject));
        Assert.True(_guests[1].Get<Animator>()!.IsIn("decline"));
        _show.Play(1);
        Assert.Equal((home, treat, fruit), (treat.Transform.Position, _guests[0].Treat, _basket.Next));
    }

    [Fact]
    public void Who_only_taps_or_holds_a_treat_is_shown_its_guest_and_then_the_hand()
    {
        var (guest, hand) = (_guests[0], Scenes.Find<HintHand>()!);
        _show.Play(0.5f);
        foreach (var place in (SceneObject[])[guest.Treat!, guest._wish.SceneObject])
        {
            _show.Tap(On(place));
            Assert.True(guest.Get<Animator>()!.IsIn("beg"));
            // Waits for the begging to end, or the next tap could pass on the begging of the one
            // before.
            _show.PlayUntil(() => !guest.Get<Animator>()!.IsIn("beg"));
        }

        // The finger stays down here, so the treat is held and not dropped.
        _show.Carry(On(guest.Treat!), (960, 60));
        _show.PlayUntil(() => guest.Get<Animator>()!.IsIn("beg"));
        _show.PlayUntil(() => hand.Alpha == 1);
    }

    /// <summary>Two fingers feed two guests at once, while a third picks fruit.</summary>
    private List<string> PlayToTheEnd()
    {
        var wishes = new List<string>();
        for (var round = 0; round < 3; round++)
        {
            _show.PlayUntil(() => Array.TrueForAll(_guests, guest => guest.Treat != null));
            _show.Play(0.5f);
            wishes.AddRange(_guests.Select(guest => guest.Treat!.Name));
            foreach (var finger in (int[])[1, 2])
                _show.Carry(On(_guests[finger].Treat!), On(_guests[finger].SceneObject), finger);
            // Fruit is tapped while two fingers still hold their treats; letting go then feeds
            // both guests. Next is read again for the second tap, as the basket has moved on.
            _show.Tap(On(_basket.Next!));
            _show.ReleaseAll();
            _show.Tap(On(_basket.Next!));
            // Dropping a treat on the guest's wish must count like dropping it on the guest.
            _show.Drag(On(_guests[0].Treat!), On(_guests[0]._wish.SceneObject));
            Assert.All(_guests, guest => Assert.Null(guest.Treat));
        }
        _show.PlayUntil(() => Scenes.Find<Celebration>()!.IsShown);
        return wishes;
    }

    /// <summary>
    /// Aims at the middle of the collider, which need not be where the object's own position is.
    /// </summary>
    private static Place On(SceneObject thing) => Camera.Main!.ToScreen(thing.Get<Collider>()!.WorldBounds.Center);
}
