/*
 * Drives the dressing game with simulated fingers and mouse wheel, lets game time pass, then reads
 * the state of the rings and the hero. A test either enters from the menu and picks a friend on
 * the stage, or opens the dressing room directly. PlaceOf turns a ring and a place in it into a
 * world point, which At makes a touch. Hero, Rings and Worn search the running scene when they are
 * read, so they need a loaded dressing room. AssertAllIsInPlace holds the rules of a room at rest,
 * so Pause has to be played before it.
 */
using Director;
using Playhouse.Gameplay;
using Playhouse.Games.Dressing;
using Playhouse.Services;

namespace Playhouse.Tests.Games.Dressing;

/// <summary>The whole game by fingers alone: from the wheel over the stage to the dressing room, and back.</summary>
public sealed class DressingRoomPlayTests : GameTests
{
    /// <summary>
    /// World units between neighbouring clothes of a ring. It both aims the touches and is the
    /// spacing that AssertAllIsInPlace demands.
    /// </summary>
    private const float Distance = 2.6f;

    /// <summary>Seconds in which all that moves comes to its end, the rings' first spin too.</summary>
    private const float Pause = 2.6f;

    /// <summary>
    /// Heights of the rings, in the order of Rings: hats, face attributes, costumes.
    /// </summary>
    private static readonly float[] _rows = [3.24f, 0.52f, -2.76f];
    private static readonly Vector2 _beside = (-1.7f, 0.5f);
    private static readonly Vector2 _corner = (-9.5f, 4.85f);

    private static DressingHero Hero => DressingEvents.instance!.Hero!;

    /// <summary>
    /// Sorted by kind, so that an index here means the same ring as in _rows and PlaceOf.
    /// </summary>
    private static DressingScroll[] Rings => [.. Scenes.FindAll<DressingScroll>().OrderBy(ring => ring._objectsType)];

    /// <summary>
    /// None stands for a ring of which nothing is worn. The hero's own clothes say Default in that
    /// case.
    /// </summary>
    private static IEnumerable<ClothName> Worn => Rings.Select(ring => WornOf(ring)?.ClothName ?? ClothName.None);

    [Fact]
    public void A_friend_stays_as_it_was_dressed_until_the_game_is_left()
    {
        Enter(GamesType.DressingGame);
        Pick(HeroName.Tiger);
        Assert.Equal([ClothName.HatPirate, ClothName.FaceAttributeBeardBrown, ClothName.BodyCostumePirate], Rings.Select(Middle));
        AssertCornerIsFree();

        Running.Tap(At(PlaceOf(0, 0)));
        Running.Play(Pause);
        // Place 1 is the right neighbour of the middle, at x = 4.9 + 2.6 = 7.5. The drag ends 2
        // above the hero's position and puts on the fireman, not the pirate in the middle.
        Running.Drag(At(PlaceOf(2, 1)), At((Vector2)Hero.Transform.Position + (0, 2)), seconds: 1);
        Running.Play(Pause);
        ClothName[] outfit = [ClothName.HatPirate, ClothName.None, ClothName.BodyCostumeFireman];
        Assert.Equal(outfit, Worn);

        GoToStage();
        Assert.True(Hero.IsClothApplied(ClothName.HatPirate));
        // Another friend comes in between, which shows that the outfit belongs to the hero and not
        // to the room.
        Pick(HeroName.Panda);
        Assert.Equal([ClothName.None, ClothName.None, ClothName.None], Worn);
        GoToStage();
        Pick(HeroName.Tiger);
        Assert.Equal(outfit, Worn);
        AssertAllIsInPlace();

        // Going home ends the visit, so the same tiger must come back undressed.
        GoHome();
        Enter(GamesType.DressingGame);
        Pick(HeroName.Tiger);
        Assert.Equal([ClothName.None, ClothName.None, ClothName.None], Worn);
        GoHome();
        AssertNothingFailed();
    }

    [Fact]
    public void Quick_presses_of_corner_or_back_key_lead_only_to_the_stage()
    {
        Enter(GamesType.DressingGame);
        foreach (var press in (Action[])[Running.Back, () => Running.Tap(Corner.Button)])
        {
            Pick(HeroName.Cat);
            // Five presses within half a second: the later ones arrive while the room is already
            // changing, and must not lead on from the stage to the menu of the app.
            for (var i = 0; i < 5; i++)
            {
                press();
                Running.Play(0.1f);
            }

            Running.Play(1);
            Assert.Equal(SceneName.Menu, ScenesManagerDressing.instance!.CurrentSceneName);
        }
        GoHome();
    }

    [Fact]
    public void To_a_child_that_rests_the_hand_shows_one_kind_after_the_other_then_the_camera_and_the_hero_gets_bored()
    {
        Open("DressingRoom");
        var hand = Scenes.Find<HintHand>()!;
        var bored = 0;
        Signals.Get<SetHeroBoredSignal>().AddListener(_ => bored++);
        var shown = new HashSet<int>();
        for (var rest = 0; rest < 3; rest++)
        {
            PlayUntil(() => hand.Alpha > 0);
            // The hand's position is in screen units, so the middle of each ring is converted
            // before the nearest one is chosen.
            var row = Enumerable.Range(0, 3).MinBy(i => Vector2.Distance(hand.Position, Camera.Main!.ToScreen(PlaceOf(i, 0))));
            // Add returns false for a row seen before, so three rests must show three different
            // rows.
            Assert.True(shown.Add(row));
            Running.Play(15);
            // Two signals are due per rest, so the totals are 2, 4 and 6.
            Assert.Equal((rest + 1) * 2, bored);

            Running.Tap(At(PlaceOf(row, 0)));
            Running.Play(1);
            Assert.Equal(0, hand.Alpha);
        }

        // Something of each kind is worn now, so the next hint has to point at the camera, within
        // one screen unit.
        PlayUntil(() => hand.Alpha > 0);
        Assert.Equal(0, Vector2.Distance(hand.Position, Camera.Main!.ToScreen(PhotoCamera.Shutter)), 1f);
        Running.Tap(At(PhotoCamera.Shutter));
        Running.Play(1);
        Running.Tap(At(_corner));
        PlayUntil(() => hand.Alpha > 0);
        // Place -1 is at x = 4.9 - 2.6 = 2.3. A hand to the right of it is over the rings again.
        Assert.True(hand.Position.X > Camera.Main!.ToScreen(PlaceOf(0, -1)).X);
    }

    [Fact]
    public void The_mouse_wheel_turns_each_ring_between_its_clothes_too()
    {
        Open("DressingRoom");
        Running.Play(Pause);
        for (var row = 0; row < 3; row++)
        {
            var middle = Middle(Rings[row]);
            Running.Wheel(At(PlaceOf(row, 0)), notches: -1);
            Running.Play(Pause);
            Assert.NotEqual(middle, Middle(Rings[row]));
            // Place 0.5 is halfway between two clothes, at x = 6.2. The wheel must work there too,
            // and one notch back must bring the first cloth to the middle again.
            Running.Wheel(At(PlaceOf(row, 0.5f)), notches: 1);
            Running.Play(Pause);
            Assert.Equal(middle, Middle(Rings[row]));
        }
        AssertAllIsInPlace();
    }

    [Fact]
    public void While_a_cloth_flies_another_one_gives_way_under_the_finger_but_stays()
    {
        Open("DressingRoom");
        Running.Play(Pause);
        var touched = Rings[0].Middle.SceneObject.Get<DraggableCloth>()!;
        var size = touched._content.Transform.Scale;
        // No time passes between this tap and the press below, so the costume is still flying when
        // the hat is touched.
        Running.Tap(At(PlaceOf(2, 0)));
        Running.Press(At(PlaceOf(0, 0)));
        Running.Play(0.1f);
        Assert.NotEqual(size, touched._content.Transform.Scale);
        Running.Release();
        Running.Play(Pause);
        Assert.Equal([ClothName.None, ClothName.None, ClothName.BodyCostumePirate], Worn);
        AssertAllIsInPlace();
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Whatever_fingers_do_each_cloth_has_one_place_and_all_answer(int seed)
    {
        // A fixed seed repeats the same moves. Adding or reordering calls of chance changes the
        // whole run.
        var chance = new Random(seed);
        Enter(GamesType.DressingGame);
        // The cat comes twice, so one visit begins with whatever the first left on it.
        foreach (var hero in (HeroName[])[HeroName.Cat, HeroName.Raccoon, HeroName.Cat, HeroName.Panda])
        {
            Pick(hero);
            for (var round = 0; round < 5; round++)
            {
                for (var move = 0; move < 12; move++)
                    Play();
                // A held cloth is not in its place, so the fingers must be lifted before the
                // check.
                Running.ReleaseAll();
                Running.Play(Pause);
                AssertAllIsInPlace();
            }
            // With something on its way, or in a hand.
            Play();
            GoToStage();
            Running.ReleaseAll();
        }
        GoHome();
        AssertNothingFailed();

        void Play()
        {
            var (from, to, finger) = (Any(), Any(), chance.Next(2));
            // In at least one of three moves the finger ends where it began, which makes a tap or
            // a short hold.
            Running.Carry(At(from), At(chance.Next(3) == 0 ? from : to), finger, seconds: chance.NextSingle() * 0.5f);
            // One time in five the finger stays down, so the next move can begin with a cloth in
            // the hand.
            if (chance.Next(5) > 0)
                Running.Release(finger);
            Running.Play(chance.NextSingle() * 0.7f);
        }

        // Half of the points are the three middle places of a ring, a quarter the hero's slots.
        // Place 1.81 lies at x = 4.9 ± 4.7, outside the clothes in view.
        Vector2 Any() => chance.Next(8) switch
        {
            0 => _beside,
            1 => PlaceOf(chance.Next(3), chance.Next(2) == 0 ? -1.81f : 1.81f),
            2 or 3 => Hero._slots[chance.Next(3)].Transform.Position,
            _ => PlaceOf(chance.Next(3), chance.Next(3) - 1),
        };
    }

    private void Pick(HeroName hero)
    {
        Running.Tap($"Spot of {hero}");
        // Both conditions are needed: the stage is uncovered too until the loading screen comes,
        // and the rings may exist while it still covers them.
        PlayUntil(() => Rings.Length == 3 && !Running.IsCovered);
        Running.Play(Pause);
        Assert.Equal(hero, Hero.Name);
    }

    private void GoToStage()
    {
        // The random moves use fingers 0 and 1 and may leave them down, so the corner is pressed
        // with a third one.
        Running.Tap(At(_corner), finger: 2);
        PlayUntil(() => Scenes.Find("Spot of Cat") != null && !Running.IsCovered);
        Running.Play(0.5f);
    }

    /// <summary>
    /// Place 0 is the middle of the ring, negative places lie to the left, and fractions fall
    /// between clothes.
    /// </summary>
    private static Vector2 PlaceOf(int row, float place) => (4.9f + place * Distance, _rows[row]);

    private static ClothName Middle(DressingScroll ring) => ring.Middle.SceneObject.Get<DraggableCloth>()!.ClothName;

    private static IEnumerable<DraggableCloth> ClothesOf(DressingScroll ring) => ring._objects.Cast<DraggableCloth>();

    /// <summary>
    /// SingleOrDefault throws if two clothes of a ring are applied, so reading Worn also checks
    /// that there is at most one.
    /// </summary>
    private static DraggableCloth? WornOf(DressingScroll ring) => ClothesOf(ring).SingleOrDefault(cloth => cloth.WasApplied);

    private static void AssertAllIsInPlace()
    {
        Assert.True(DressingEvents.instance!.IsFree);
        // A worn cloth still counts as one of its ring's objects, so these numbers hold whatever
        // is worn.
        Assert.Equal([21, 14, 18], Rings.Select(ring => ring._objects.Count));
        foreach (var ring in Rings)
        {
            var worn = WornOf(ring);
            var lying = ClothesOf(ring).Where(cloth => cloth != worn).OrderBy(cloth => cloth.Transform.LocalPosition.X).ToArray();
            var places = lying.Select(cloth => cloth.Transform.LocalPosition.X).ToArray();
            // The row has to close up where the worn cloth was taken out: a gap would show as a
            // distance of 5.2.
            Assert.All(places.Zip(places.Skip(1)), pair => Assert.Equal(Distance, pair.Second - pair.First, 0.001f));
            // The limit is 3.9 to either side, which takes in the places -2.6, 0 and 2.6.
            var seen = lying.Where(cloth => MathF.Abs(cloth.Transform.LocalPosition.X) < 1.5f * Distance).ToArray();
            Assert.Equal(3, seen.Length);
            Assert.All(seen, cloth => Assert.True(cloth._content.ActiveInTree));
            // Clothes out of view must not take touches. Both sides are in order from left to
            // right, so the sequences can be compared directly.
            Assert.Equal(seen, lying.Where(cloth => cloth.MainCollider.MainCollider.IsRunning));
            Assert.True(worn?.MainCollider.MainCollider.IsRunning ?? true);
            Assert.Equal(worn?.ClothName ?? ClothName.Default, Hero._currentClothes.GetCloth(ring._objectsType)!.name);
            Assert.True(ring._controlButtons.buttonLeft.IsInteractable && ring._controlButtons.buttonRight.IsInteractable);
        }
    }
}
