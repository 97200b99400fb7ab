/*
 * Checks how trolleys and the train move round the rides of the fair, on the running game instead
 * of on single components. The tests open the fair and play one second, so that a ride is in
 * focus. They then read the AttractionRails of that ride, or the one shared RailWaysController,
 * while time goes on. MoveOn turns the wheel one notch to send the ride away; Places and FaceOf
 * turn trolleys into values that can be compared or touched.
 */
using Director;
using Playhouse.Shell;
using Playhouse.Tests.Games;

namespace Playhouse.Tests.Shell.Fair;

public sealed class RailwayTests : GameTests
{
    [Fact]
    public void Trolleys_go_behind_and_before_the_ride_in_the_middle_and_roll_on_to_a_halt_when_it_leaves()
    {
        Open(PictureBooks.Fair);
        Running.Play(1);
        var rails = Scenes.FindAll<AttractionRails>().Single(rails => rails.Attraction.isInFocus);
        var trolley = rails._sprites[0].SceneObject.Parent!;
        var sides = new HashSet<(bool IsBefore, bool LooksRight)>();
        Watch(12, () =>
        {
            // Near the ends, beyond 4.5 units, order and facing change over, so samples from there
            // would mix both sides.
            var isTurning = MathF.Abs(trolley.Transform.LocalPosition.X) > 4.5f;
            if (!isTurning)
                sides.Add((trolley.Get<SortingGroup>()!.Order > 0, trolley.Transform.Scale.X > 0));
        });
        // False sorts before true. Two pairs mean that a trolley behind the ride looks left and
        // one before it looks right, with no mixture seen.
        Assert.Equal([(false, false), (true, true)], sides.Order());

        // A railway at rest that has a trolley of the same name shows where the halts are.
        var halts = Scenes.FindAll<AttractionRails>()
            .First(other => !other._animator!.Enabled && other._sprites[0].SceneObject.Parent!.Name == trolley.Name);
        MoveOn();
        Running.Play(5);
        Assert.False(rails._animator!.Enabled);
        Assert.Equal(Places(halts), Places(rails));
    }

    [Fact]
    public void Behind_the_rides_a_train_and_trolleys_take_turns_and_wait_while_no_ride_is_in_the_middle()
    {
        Open(PictureBooks.Fair);
        Running.Play(1);
        var railway = RailWaysController.instance!.Get<Animator>()!;
        PlayUntil(() => railway.IsIn("Train"));
        Assert.True(railway.IsIn($"Signal {RailWaysController.instance!.GetPartIndex(1)}"));

        MoveOn();
        PlayUntil(() => !railway.Enabled);
        PlayUntil(() => railway.Enabled);
        PlayUntil(() => railway.IsIn("Trolleys"), 30);
    }

    [Fact]
    public void A_trolley_takes_touches_wherever_it_is_seen_and_none_of_them_opens_the_ride()
    {
        Open(PictureBooks.Fair);
        Running.Play(1);
        var rails = Scenes.FindAll<AttractionRails>().Single(rails => rails.Attraction.isInFocus);
        var hits = new List<PointerHit>();
        Watch(12, () =>
        {
            foreach (var trolley in rails._sprites)
            {
                var place = trolley.SceneObject.Parent!;
                // Behind the ride and within 3.1 units of the middle, the ride covers the trolley,
                // so no touch is expected there.
                var isHidden = place.Get<SortingGroup>()!.Order < 0 && MathF.Abs(place.Transform.LocalPosition.X) < 3.1f;
                Pointers.FindAll(FaceOf(trolley), hits);
                if (!isHidden)
                    Assert.Equal(trolley.SceneObject, hits.First(hit => hit.Blocks).Object);
            }
        });

        Running.Tap(new Place(FaceOf(rails._sprites.MinBy(trolley => trolley.Transform.Position.Y)!)));
        Running.Play(3);
        Assert.Equal(PictureBooks.Fair, Scenes.Active.Name);
    }

    private void MoveOn() => Running.Wheel(new Place((960, 600)), -1);

    /// <summary>
    /// Rounded and sorted, so two railways match when the same halts are taken, whichever trolley
    /// stands at which.
    /// </summary>
    private static string Places(AttractionRails rails) =>
        string.Join(' ', rails._sprites.Select(trolley => $"{trolley.Transform.Parent!.LocalPosition.X:0.0}").Order());

    private static Vector2 FaceOf(SpriteRenderer trolley) => Camera.Main!.ToScreen(trolley.Transform.Position + new Vector3(0, 0.8f, 0));
}
