/*
 * Plays the soup room from the first vegetable to the served bowl, by taps, drags and several
 * fingers. The constructor opens the café and enters the room, so each test begins with an empty
 * pot and an empty bowl. Vegetables go from the worktop into the pot, the ladle brings them into
 * the bowl, and the bowl goes to a guest. The properties look up pot and bowl afresh and read the
 * state from them, while tests use PlayUntil to wait for each step within a time limit.
 */
using Director;
using Playhouse.Gameplay;
using Playhouse.Games.Cooking;

namespace Playhouse.Tests.Games.Cooking;

/// <summary>The soup room by pointer alone.</summary>
public sealed class SoupRoomTests : CafeRig
{
    private const string Trolley = "trolley-soup";

    public SoupRoomTests()
    {
        OpenCafe();
        EnterRoom(Trolley);
    }

    private static Pot Pot => Scenes.Find<Pot>()!;

    /// <summary>
    /// Asks the stand each time, because a served bowl gives way to another one. A bowl kept in a
    /// variable would soon be the wrong one.
    /// </summary>
    private static Bowl Bowl => Scenes.Find<DishStand<Bowl>>()!.Current;

    private static Place InPot => At(Pot.Transform.Position + (0, 3));

    private static Place OnWorktop => At((-3, -3));

    /// <summary>
    /// Only vegetables are picked out of the bowl's identifier, in the order in which several tests
    /// compare them.
    /// </summary>
    private static CafeId[] InBowl => TastesOf(Bowl._identifier, Taste.Vegetables);

    /// <summary>
    /// Counts enabled FloatingFood only, so what has not begun to float is left out.
    /// </summary>
    private static int Bobbing => Pot.SceneObject.GetAllBelow<FloatingFood>().Count(static food => food.Enabled);

    [Fact]
    public void Three_taps_make_and_serve_a_soup_and_the_next_is_begun_while_the_guest_slurps()
    {
        var guest = Wishes.Guest;
        // Noted before the tap, as the tap takes the vegetable away from its place.
        var vegetable = Lying[0];
        Running.Tap(Place(0));
        PlayUntil(() => Bobbing == 1, seconds: 1);
        Running.Tap("ladle");
        PlayUntil(() => Bowl.IsFull, seconds: 1.5f);
        Assert.Equal([vegetable], InBowl);
        Running.Tap("bowl");
        AwaitServed(1);
        Assert.Equal([guest.Name], Served);

        // The next soup is begun before the guest has started to slurp, so that cooking and eating
        // overlap.
        Running.Tap(Place(1));
        PlayUntil(() => guest.Get<Animator>()!.IsIn("Slurp"), seconds: 1);
        Running.Tap("ladle");
        PlayUntil(() => Bowl.IsFull, seconds: 2);
        PlayUntil(() => guest.Get<Figure>()!.Part("moustache").ActiveInTree, seconds: 2);
        // Alpha is set to 1 on the guest's side, so that only the hue is compared and not how
        // transparent it is at the moment.
        Assert.Equal(Taste.Of(vegetable).Color, guest.Get<SpriteColorProxy>()!.GetColor() with { A = 1 });
        Running.Play(1);
        // The eaten bowl must be gone by now, which leaves only the one on the stand.
        Assert.Single(Scenes.Active.Root.GetAllBelow<Bowl>());
        AssertNothingFailed();
    }

    [Fact]
    public void By_drags_vegetables_fall_into_the_pot_the_ladle_fills_the_bowl_and_any_guest_gets_it()
    {
        var vegetables = Lying;
        Running.Drag(Place(1), InPot);
        Running.Drag(Place(3), InPot);
        PlayUntil(() => Bobbing == 2, seconds: 1);
        // Let go over the worktop, the ladle must not fill the bowl, although there is soup in the
        // pot.
        Running.Drag("ladle", OnWorktop);
        Running.Play(1);
        Assert.False(Bowl.IsFull);
        Running.Drag("ladle", At(Bowl.Transform.Position + (0, 1)));
        PlayUntil(() => Bowl.IsFull, seconds: 1.5f);
        Assert.Equal([vegetables[1], vegetables[3]], InBowl);

        Running.Drag("bowl", OnWorktop);
        Running.Play(1);
        Assert.Empty(Served);
        // The bowl goes to whoever it is let go on. The Fox gets it here without a look at who is
        // wishing.
        Running.Drag("bowl", At((-7.35f, 0)));
        AwaitServed(1);
        Assert.Equal(["Fox"], Served);
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("ladle")]
    [InlineData("bowl")]
    public void Three_taps_in_a_row_serve_a_soup_too(string filling)
    {
        // No time is played between the taps. Each later tap has to wait by itself for the step
        // before it, and in the second case the bowl's own tap must start the filling.
        foreach (var thing in (Place[])[Place(0), filling, "bowl"])
            Running.Tap(thing);
        AwaitServed(1, seconds: 3);
        AssertNothingFailed();
    }

    /// <summary>
    /// With pause 0 the ladle is tapped while the first vegetable is still on its way, with pause 1
    /// when it is already in the pot. The second vegetable follows 0.2 seconds after the ladle in
    /// both cases, and the bowl must hold both.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void The_ladle_waits_for_all_that_is_on_its_way_to_the_pot(float pause)
    {
        var vegetables = Lying;
        Running.Tap(Place(0));
        Running.Play(pause);
        Running.Tap("ladle");
        Running.Play(0.2f);
        Running.Tap(Place(1));
        PlayUntil(() => Bowl.IsFull, seconds: 2);
        Assert.Equal(vegetables[..2], InBowl);
        // The soup takes the colour of the vegetable that was added last.
        Assert.Equal(Taste.Of(vegetables[1]).Color, Bowl.Get<SpriteColorProxy>()!.GetColor());
        AssertNothingFailed();
    }

    [Fact]
    public void A_guest_goes_on_wishing_for_a_vegetable_that_is_in_the_pot_already_until_a_bowl_is_made_of_it()
    {
        PlayUntil(() => Wishes.Wished != null);
        var (wished, guest) = (Wishes.Wished, Wishes.Guest);
        // The first bowl is deliberately made of something else. The wished vegetable goes into
        // the pot only when that bowl is full, so it is in the pot but not in the bowl.
        Running.Tap(AnyFood(Pantry.Tastes.First(taste => taste != wished)));
        Running.Tap("ladle");
        PlayUntil(() => Bowl.IsFull, seconds: 2);
        Running.Tap(AnyFood(wished));
        Running.Play(1);
        ServeToAnother(1);
        // Serving the first bowl to another guest changes neither the wish nor who has it.
        Assert.Equal((wished, guest), (Wishes.Wished, Wishes.Guest));

        Running.Tap("ladle");
        Running.Play(5);
        // This bowl holds the wished vegetable. The wish ends with it, even though another guest
        // eats it.
        ServeToAnother(2);
        Assert.Null(Wishes.Wished);

        void ServeToAnother(int served)
        {
            Running.Drag("bowl", On(Wishes._guests.First(other => other != guest)));
            AwaitServed(served);
        }
    }

    [Fact]
    public void A_sixth_vegetable_hops_back_until_a_bowl_was_filled()
    {
        // Taken before the presses, because the places are filled again afterwards. The list is
        // compared with the bowl at the end.
        var vegetables = Lying.Where(static taste => taste != CafeId.Boot).ToArray();
        // Five fingers pick up five vegetables at the same time, one finger for each place, and
        // all are released at once.
        for (var finger = 0; finger < 5; finger++)
            Running.Press(Place(finger), finger);
        Running.ReleaseAll();
        PlayUntil(() => Bobbing == 5, seconds: 1);
        Running.Play(1);
        // The boot may lie on the worktop by now, so the sixth is the first thing there that is
        // not the boot.
        var place = Array.FindIndex(Lying, static taste => taste != CafeId.Boot);
        var sixth = Lying[place];
        Running.Tap(Place(place));
        // Long enough for the hop to the pot and back. Afterwards the same vegetable must lie at
        // its old place.
        Running.Play(1.5f);
        Assert.Equal((5, sixth), (Bobbing, Lying[place]));

        Running.Tap("ladle");
        PlayUntil(() => Bowl.IsFull, seconds: 1.5f);
        // Five vegetables released together may land in any order, so both sides are sorted.
        Assert.Equal(vegetables.Order(), InBowl.Order());
        Assert.Equal(0, Bobbing);
        Running.Tap(Place(place));
        PlayUntil(() => Bobbing == 1, seconds: 1);
        AssertNothingFailed();
    }

    [Fact]
    public void Dish_after_dish_leaves_nothing_behind()
    {
        var alive = new List<int>();
        var eaten = new List<int>();
        for (var served = 1; served <= 12; served++)
        {
            Running.Tap(AnyFood());
            Running.Play(1);
            Running.Tap("ladle");
            PlayUntil(() => Bowl.IsFull, seconds: 1.5f);
            Running.Tap("bowl");
            Running.Play(5);
            // Readings are taken after dishes 6 and 12. What is made once and then kept is already
            // in the first, so only steady growth shows up in the difference.
            if (served % 6 == 0)
            {
                // A celebration would add objects of its own and spoil the count.
                PlayUntil(() => !IsCelebrating);
                Running.Play(2);
                alive.Add(CountAll<Transform>());
                // Counts destroyed scene objects that something still holds on to. Up to two more
                // than in the first reading are let through.
                eaten.Add(Census.OfEverything().Counts
                    .Where(static held => held.Key.StartsWith("destroyed SceneObject", StringComparison.Ordinal))
                    .Sum(static held => held.Value));
            }
        }
        Assert.InRange(alive[1], 0, alive[0] + 60);
        Assert.InRange(eaten[1], 0, eaten[0] + 2);
        AssertNothingFailed();
    }

    [Fact]
    public void The_boot_comes_last_and_is_burped_out()
    {
        for (var place = 0; place < 4; place++)
        {
            // Checked before each of the four taps, so the boot may appear only once four
            // vegetables have been taken.
            Assert.DoesNotContain(CafeId.Boot, Lying);
            Running.Tap(Place(place));
            Running.Play(1);
        }
        Running.Tap("Boot");
        PlayUntil(() => Pot.Get<Figure>()!.Shown("mouth") == "mouth.burp", seconds: 2);
        PlayUntil(() => Scenes.Find("Boot") == null, seconds: 2);
        // The boot leaves the pot again, and the four vegetables must stay in it.
        Assert.Equal(4, Bobbing);
        AssertNothingFailed();
    }

    [Fact]
    public void Whatever_needs_soup_stays_while_there_is_none_and_the_hand_shows_a_vegetable()
    {
        // All three are tapped while the pot is empty. Each time the hand must show up and the
        // bowl stay empty.
        foreach (var thing in (Place[])["ladle", InPot, "bowl"])
        {
            Running.Tap(thing);
            Running.Play(2);
            Assert.True(IsHandSeen);
            Assert.False(Bowl.IsFull);
        }
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void Pepper_makes_each_guest_sneeze_by_a_gentle_shake_and_by_a_tap_and_only_the_one_below(int seat)
    {
        var guests = Wishes._guests;
        var guest = guests[seat];
        var head = guest.Transform.Position + (0, 4.2f);
        Running.Carry("pepper-mill", At(head));
        Running.Play(1);
        // Held still above the head for a second, the mill must not do anything yet. Only the
        // shaking below counts.
        Assert.DoesNotContain(guests, IsSneezing);
        for (var i = 0; i < 3; i++)
        {
            Running.Move(At(head + (0, 0.5f)));
            Running.Move(At(head));
        }
        PlayUntil(() => IsSneezing(guest), seconds: 0.6f);
        Assert.Single(guests, IsSneezing);
        Running.Release();
        PlayUntil(() => !IsSneezing(guest), seconds: 2);
        Running.Play(1);

        // The tap is for the guest with the wish, who need not be the one at this seat, so the
        // guest is read just before it.
        var wishing = Wishes.Guest;
        Running.Tap("pepper-mill");
        PlayUntil(() => IsSneezing(wishing), seconds: 1);
        AssertNothingFailed();

        static bool IsSneezing(SceneObject guest) => guest.Get<Animator>()!.IsIn("Sneeze");
    }

    [Fact]
    public void A_mill_that_is_caught_on_its_way_stays_with_the_first_finger()
    {
        var mill = Scenes.Find("pepper-mill")!.Transform;
        Running.Drag("pepper-mill", At((0, 2)));
        // No time is played after the drag, so the mill is caught before it can get home.
        Running.Press("pepper-mill");
        Running.Move(At((-1, 2)));
        Running.Carry("pepper-mill", OnWorktop, finger: 1);
        Running.Release(finger: 1);
        Running.Play(1);
        // The second finger tried to carry the mill to the worktop. It must still be within 1 of
        // where the first finger holds it.
        Assert.InRange(Vector2.Distance(mill.Position, (-1, 2)), 0, 1);
    }

    [Fact]
    public void Pepper_in_the_soup_makes_the_pot_burp()
    {
        Running.Carry("pepper-mill", InPot);
        for (var i = 0; i < 4; i++)
        {
            Running.Move(At((0, 0.5f)));
            Running.Move(At((0, 0)));
        }
        PlayUntil(() => Pot.Get<Figure>()!.Shown("mouth") == "mouth.burp", seconds: 1.5f);
        Running.Release();
    }

    [Fact]
    public void The_spoon_takes_along_what_bobs_by_a_tap_and_by_circles()
    {
        Running.Tap(Place(0));
        PlayUntil(() => Bobbing == 1, seconds: 1);
        Running.Play(1);
        var vegetable = Scenes.Find<FloatingFood>()!.Transform;
        Assert.True(WayOf(() => Running.Tap(InPot)) > 1);
        Running.Press(InPot);
        // The finger rests while the swing from the tap dies down. Otherwise that movement would
        // be counted for the circles as well.
        Running.Play(4);
        Assert.True(WayOf(() =>
        {
            // Steps of 0.3 up to 12 radians make about 40 frames and nearly two full turns.
            for (var angle = 0f; angle < 12; angle += 0.3f)
            {
                Running.Move(At((MathF.Cos(angle), MathF.Sin(angle))), seconds: 0);
                // The spoon follows in physics steps, which are rarer than frames.
                Running.Frame();
            }
        }) > 1);

        // Adds up the sideways movement in 20 samples over one second. Going there and back counts
        // twice: positions 0, 0.3 and 0 give a way of 0.6. The start is noted before the stirring,
        // so the shift during it is in the first sample.
        float WayOf(Action stir)
        {
            var (way, last) = (0f, vegetable.Position.X);
            stir();
            for (var i = 0; i < 20; i++)
            {
                way += MathF.Abs(vegetable.Position.X - last);
                last = vegetable.Position.X;
                Running.Play(0.05f);
            }
            return way;
        }
    }

    [Theory]
    [InlineData("stirring")]
    [InlineData("pouring")]
    [InlineData("carrying")]
    [InlineData("slurping")]
    [InlineData("peppering")]
    public void Back_at_any_moment_leads_to_the_cafe_and_the_room_is_fresh_the_next_time(string moment)
    {
        Running.Tap(Place(0));
        PlayUntil(() => Bobbing == 1);
        if (moment != "stirring")
            Running.Tap("ladle");
        // 0.6 seconds after the ladle's tap the pouring is still going on. After 1.5 seconds the
        // bowl is full and can be carried or served.
        Running.Play(moment == "pouring" ? 0.6f : 1.5f);
        // The thing is carried but not released, so the room is left with it still in the hand.
        if (moment is "stirring" or "carrying" or "peppering")
            Running.Carry(moment switch { "stirring" => "spoon", "carrying" => "bowl", _ => "pepper-mill" }, At((-4.4f, 1)));
        if (moment == "slurping")
        {
            Running.Tap("bowl");
            Running.Play(1.2f);
        }
        Leave(byKey: true);
        EnterRoom(Trolley);
        Assert.Equal((false, true, 0), (Bowl.IsFull, Pot.IsEmpty, Bobbing));
        AssertNothingFailed();
    }

    /// <summary>
    /// The storm can end in any state, so the lines after it bring bowl, pot and spoon into order
    /// before the ladle is tried.
    /// </summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(11)]
    public void After_a_storm_of_fingers_a_soup_can_be_made(int seed)
    {
        Running.Storm(600, seed);
        Running.ReleaseAll();
        PlayUntil(() => !IsCelebrating);
        Running.Play(3);
        Assert.Equal(5, Lying.Length);
        // A bowl still full from the storm has to go first, or the wait for a full bowl at the end
        // would be over before the ladle did anything.
        if (Bowl.IsFull)
        {
            Running.Tap("bowl");
            Running.Play(2);
        }
        if (Pot.IsEmpty)
        {
            Running.Tap(AnyFood());
            Running.Play(1);
        }
        // Where the storm has left the soup, the spoon may stand before the ladle. A tap stirs it out of the way.
        if (FindTop("ladle") == "spoon")
        {
            Running.Tap("ladle");
            Running.Play(1);
        }
        Running.Tap("ladle");
        PlayUntil(() => Bowl.IsFull, seconds: 1.5f);
        AssertNothingFailed();
    }

    /// <summary>What a finger meets there.</summary>
    private static string FindTop(Place place)
    {
        // The first hit is taken as the one a finger would meet. The place must have at least one
        // hit, otherwise the index fails.
        var hits = new List<PointerHit>();
        Pointers.FindAll(place.OnScreen(), hits);
        return hits[0].Object.Name;
    }
}
