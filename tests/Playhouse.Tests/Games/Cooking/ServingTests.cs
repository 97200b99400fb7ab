/*
 * Plays a trial scene with four guests by pointer alone and checks who is fed. The constructor
 * starts the game, registers the trial scenes before it jumps to one of them, and collects the
 * guests in the order of Guests.All. From then on the task handler's two events write into
 * _counted: the name of a fed guest, or "nobody" for a dish that failed. The tests carry, tap or
 * drag the dish and compare that list with mouths, animator states and positions.
 */
using Director;
using Director.Trials;
using Playhouse.Gameplay;
using Playhouse.Games.Cooking;

namespace Playhouse.Tests.Games.Cooking;

/// <summary>The way of a plain dish to a guest.</summary>
public sealed class ServingTests : GameTests
{
    private readonly SceneObject[] _guests;
    private readonly List<string> _counted = [];

    public ServingTests()
    {
        Running.Start("Room A");
        TrialScenes.Register();
        Running.JumpTo("GuestsTrial");
        _guests = [.. Guests.All.Select(guest => Scenes.Find($"{guest}")!)];
        var tasks = Scenes.Find<GlobalTaskHandler>()!;
        // The first of the collided identifiers is the guest. Cast to CafeId, it gives the same
        // name as the guest's scene object.
        tasks._actionDone.Add(data => _counted.Add($"{(CafeId)data.GetData<CollidedIdentifierPair>().CollidedObjectIdentifiers[0]}"));
        tasks._actionFail.Add(_ => _counted.Add("nobody"));
        Running.Play(0.5f);
    }

    /// <summary>
    /// Looked up anew at each use, since an eaten dish is gone and another one stands in its place
    /// later.
    /// </summary>
    private static SceneObject Dish => Scenes.Find("Pancakes")!;

    /// <summary>
    /// At -5.85 the dish is within reach of two guests. Both open their mouths, but only one of
    /// them may be counted.
    /// </summary>
    [Theory]
    [InlineData(-7.35f, 1, "Fox")]
    [InlineData(7.35f, -1.3f, "Rabbit")]
    [InlineData(-5.85f, 0, "Fox or Raccoon")]
    [InlineData(0, 1, "nobody")]
    public void A_carried_dish_feeds_the_one_guest_on_whom_it_is_let_go(float x, float y, string fed)
    {
        // Both are kept from before the carrying: the dish to see whether this very one is gone,
        // the place to compare with where a dish stands at the end.
        var (dish, home) = (Dish, Dish.Transform.Position);
        Running.Carry(On(dish), At((x, y)), seconds: 0.6f);
        Running.Play(0.4f);
        // The number of open mouths follows from the text: none for "nobody", two for "Fox or
        // Raccoon", otherwise one.
        Assert.Equal(_guests.Count(IsOpen), fed == "nobody" ? 0 : fed.Contains("or") ? 2 : 1);
        Running.Release();
        Running.Play(0.1f);

        // Exactly one entry is allowed, and its name must occur in the expected text, so "Fox" and
        // "Raccoon" both satisfy "Fox or Raccoon".
        Assert.Contains(Assert.Single(_counted), fed);
        Assert.Equal(fed == "nobody", !dish.IsGone);
        Running.Play(4);
        Assert.DoesNotContain(_guests, IsOpen);
        Assert.Equal(home, Dish.Transform.Position);
        AssertNothingFailed();
    }

    [Fact]
    public void A_tapped_dish_flies_to_the_guest_who_is_wishing_and_finds_its_mouth_open()
    {
        for (var round = 0; round < 3; round++)
        {
            // Read in each round, because the wish may have passed to another guest after the last
            // dish.
            var guest = Scenes.Find<Wishes>()!.Guest;
            Running.Tap(On(Dish));
            PlayUntil(() => IsOpen(guest), seconds: 0.5f);
            PlayUntil(() => _counted.Count > round, seconds: 0.5f);
            Assert.Equal(guest.Name, _counted[^1]);
            Running.Play(4);
        }
        AssertNothingFailed();
    }

    [Fact]
    public void A_tapped_dish_waits_until_its_guest_has_swallowed()
    {
        var guest = Scenes.Find<Wishes>()!.Guest;
        // Eating begins here without a dish, so _counted stays empty until the tapped one arrives.
        guest.Get<CommonCharacterAnimator>()!.PlayEat([]);
        PlayUntil(() => guest.Get<Animator>()!.IsIn("Eat"));
        Running.Tap(On(Dish));
        Running.Play(0.8f);
        Assert.Empty(_counted);
        PlayUntil(() => _counted.Count > 0, seconds: 3);
        Assert.Equal([guest.Name], _counted);
    }

    [Fact]
    public void Who_still_eats_refuses_a_carried_dish_which_goes_home_and_counts_for_nobody()
    {
        Running.Drag(On(Dish), On(_guests[0]));
        PlayUntil(() => _guests[0].Get<Animator>()!.IsIn("Eat"));
        var (dish, home) = (Dish, Dish.Transform.Position);
        Running.Drag(On(dish), On(_guests[0]));
        // The Fox still chews on the first dish, so its mouth must stay shut for the second, which
        // then counts as "nobody" after the "Fox" of the first.
        Watch(seconds: 3, () => Assert.False(IsOpen(_guests[0])));
        Assert.Equal(["Fox", "nobody"], _counted);
        Assert.Equal(home, dish.Transform.Position);
    }

    [Fact]
    public void Who_only_passes_its_time_takes_a_dish_from_the_quickest_hand()
    {
        // Leaves out the Fox at index 0, which gives the order Raccoon, Hippo, Rabbit expected
        // below.
        foreach (var guest in _guests[1..])
        {
            guest.Get<CommonCharacterAnimator>()!.PlayHello();
            Running.Play(0.3f);
            // The whole drag lasts 0.03 seconds, which leaves hardly a frame for the guest to
            // break off its hello and open its mouth.
            Running.Drag(On(Dish), On(guest), seconds: 0.03f);
            Running.Play(4);
        }
        Assert.Equal(["Raccoon", "Hippo", "Rabbit"], _counted);
    }

    [Fact]
    public void Who_holds_its_mouth_open_gets_the_dish_unless_that_is_only_put_back()
    {
        var (dish, hippo) = (Dish, _guests[2]);
        // The tall collider lets the dish reach the guest from far below. Merely lying there, with
        // no finger on it, it must not open the mouth.
        dish.Get<BoxCollider>()!.Size = (2, 8);
        dish.Transform.Position = (4.4f, -3);
        Running.Play(0.3f);
        Assert.False(IsOpen(hippo));

        // Lifted by only 0.7, the dish opens the mouth, yet letting it go so near its place is
        // putting it back and counts for nobody. The long way to the Fox afterwards does feed.
        Running.Carry(On(dish), At((4.4f, -2.3f)));
        Running.Play(0.3f);
        Assert.True(IsOpen(hippo));
        Running.Release();
        Running.Play(2);
        Running.Drag(On(dish), At((-7.35f, -3)));
        Running.Play(0.3f);
        Assert.Equal(["nobody", "Fox"], _counted);
    }

    [Fact]
    public void A_tapped_guest_answers_at_once_also_while_it_eats()
    {
        var fox = _guests[0];
        Running.Press(On(fox));
        Assert.StartsWith("Click", fox.Get<Animator>()!.Current.StateName);
        AssertGiggles();
        Running.Release();
        Running.Play(3);

        Running.Drag(On(Dish), On(fox));
        PlayUntil(() => fox.Get<Animator>()!.IsIn("Eat"));
        Running.Play(0.3f);
        Running.Tap(On(fox));
        // While the guest eats, a tap is answered by the voice alone. The animator stays in Eat,
        // where it went to a Click state before.
        Assert.True(fox.Get<Animator>()!.IsIn("Eat"));
        AssertGiggles();

        void AssertGiggles()
        {
            var voice = fox.Get<TouchReaction>()!.Voice;
            Assert.Equal(("fox-giggle", true), (voice.Clip!.Name, voice.IsPlaying));
        }
    }

    [Fact]
    public void A_dish_can_be_caught_in_its_flight()
    {
        Running.Tap(On(Dish));
        Running.Play(0.1f);
        Running.Carry(On(Dish), At((0, 1)));
        // An undisturbed flight would have been counted within this second. The finger holds the
        // dish, so nothing may be counted before the release.
        Running.Play(1);
        Assert.Empty(_counted);
        Running.Release();
        Running.Play(1);
        Assert.Equal(["nobody"], _counted);
    }

    /// <summary>
    /// The first word of "during" is the animator state to wait for, and the others are the parts
    /// seen in it: "Drink straw Juice" means state Drink with straw and Juice shown. "left" is what
    /// is still seen 5 seconds later.
    /// </summary>
    [Theory]
    [InlineData("Lemonade", "Drink straw Juice", "gulp", "Juice")]
    [InlineData("Onion soup", "Slurp", "slurp", "moustache")]
    [InlineData("Tower of ice", "Freeze icicles", "teeth", "")]
    public void What_a_meal_leaves_on_a_guest_is_hidden_before_and_gone_after_a_while(string dish, string during, string sound, string left)
    {
        var rabbit = _guests[3];
        Assert.Equal("", Seen());
        Running.Drag(On(Scenes.Find(dish)!), On(rabbit));
        var meal = during.Split(' ');
        PlayUntil(() => rabbit.Get<Animator>()!.IsIn(meal[0]), seconds: 3);
        Running.Play(0.1f);
        Assert.Equal(string.Join(' ', meal[1..]), Seen());
        Assert.Equal(sound, rabbit.GetAllBelow<SoundSource>(Search.All).Single().Clip!.Name);

        Running.Play(5);
        Assert.Equal(left, Seen());
        Running.Play(13);
        Assert.Equal("", Seen());

        // Names come out in the order of this list and not in that of the figure, so the expected
        // texts must keep to it.
        string Seen() => string.Join(' ', ((string[])["cream", "moustache", "icicles", "straw", "Juice"])
            .Where(part => rabbit.Get<Figure>()!.Part(part).Active));
    }

    [Fact]
    public void Four_guests_who_watch_a_dish_make_no_garbage()
    {
        Running.Carry(On(Dish), At((0, 1)));
        Running.Play(1);
        var angle = 0f;
        // The dish circles the point (0, 1) at radius 1, a small step each frame, so that the
        // guests have something new to follow all the time.
        AssertNoSteadyGarbage(3, () =>
        {
            angle += 0.05f;
            Running.Move(At((MathF.Cos(angle), 1 + MathF.Sin(angle))), seconds: 0);
            Running.Frame();
        });
    }

    private static bool IsOpen(SceneObject guest) => guest.Get<CommonCharacterAnimator>()!.IsOpenMouth;

    /// <summary>
    /// Guests are aimed at 1.5 above their position, other things right at it. A
    /// CommonCharacterAnimator is what tells a guest apart.
    /// </summary>
    private static Place On(SceneObject thing) =>
        At(thing.Transform.Position + (0, thing.Get<CommonCharacterAnimator>() == null ? 0 : 1.5f));
}
