/*
 * Tests the drawings and the animator of the four heroes on a bare host, without scenes or
 * fingers. A test makes a Friend, hands its body to Add, sets triggers and flags on the animator,
 * plays some seconds and reads the state of the reactions layer through Answer. Seen and Pose turn
 * the visible parts into text, so that two moments can be compared with one assertion. Each test
 * case gets its own host, which Dispose closes.
 */
using Playhouse.Games.Dressing;

namespace Playhouse.Tests.Games.Dressing;

/// <summary>The four heroes, without the rooms in which they are dressed.</summary>
public sealed class FriendTests : IDisposable
{
    /// <summary>
    /// The fixed seed makes what is left to chance, such as the idle animations, the same in each
    /// run.
    /// </summary>
    private readonly TestHost _host = new(new HostOptions { Seed = 1, WaitForContent = true });

    public FriendTests()
    {
        // The drawings need their content, so it is loaded, and one frame played, before a test
        // makes a hero.
        Content.Load("dressing", "clothes", "shared");
        _host.Frame();
    }

    public static TheoryData<HeroName> Heroes => [HeroName.Raccoon, HeroName.Cat, HeroName.Tiger, HeroName.Panda];

    public void Dispose() => _host.Dispose();

    [Theory]
    [MemberData(nameof(Heroes))]
    public void All_have_the_same_places_for_clothes(HeroName hero)
    {
        // The raccoon is the measure for the others, so that one set of clothes fits all four.
        // Find must succeed for each name, or the test ends in an exception.
        var (raccoon, other) = (FriendDrawing.Make(HeroName.Raccoon, 1), FriendDrawing.Make(hero, 1));
        foreach (var place in (string[])["back", "hat-back", "hat", "glasses", "costume", "grip", "arm-left", "leg-right", "head", "body"])
            Assert.Equal(raccoon.Find(place)!.Transform.Position, other.Find(place)!.Transform.Position);
    }

    [Theory]
    [MemberData(nameof(Heroes))]
    public void In_both_rooms_it_answers_everything_and_nothing_of_it_stays(HeroName hero)
    {
        var animator = Add(Friend.Make(hero, 1));
        // Remembered before the first answer, to find anything that a reaction shows and does not
        // hide again.
        var seen = Seen(animator);
        foreach (var isDressed in (bool[])[false, true])
        {
            Enter(animator, isDressed);
            _host.Frame();
            foreach (var (trigger, state) in ((string, string)[])[("Tap", "Tap"), ("Bored", "Bored"), ("Jump", "Jump"),
                ("IsClothApplied", "Pleased")])
            {
                animator.Set(trigger);
                _host.Play(0.1f);
                Assert.Equal(state, Answer(animator));
                Assert.Equal(1, animator.Layers[FriendStateMachine.ReactionsLayer].Weight);
                // Seven seconds are enough for each answer to end. Only then must the hero be
                // idle, with the same parts in view as at the start.
                _host.Play(7);
                Assert.Equal("Idle", Answer(animator));
                Assert.Equal(seen, Seen(animator));
            }
        }
        Assert.DoesNotContain(_host.Entries, entry => entry.Level >= LogLevel.Warning);
    }

    [Theory]
    [InlineData(true, "Eager")]
    [InlineData(false, "Doubts")]
    public void A_cloth_that_moves_wakes_it_and_once_worn_always_pleases_it(bool isHappy, string sight)
    {
        var animator = Add(Friend.Make(HeroName.Panda, 1));
        // The hero is bored first, so the moving cloth has to break into a reaction that is
        // already running.
        animator.Set("Bored");
        _host.Play(3);
        animator.Set("IsHappyEmotion", isHappy);
        animator.Set("IsClothDragging", true);
        _host.Play(2);
        Assert.Equal(sight, Answer(animator));
        // While the cloth is held this runs on every frame, so a frame must make no garbage.
        Assert.Equal(0, Garbage.Of(_host.Frame));

        // The move ends a little after the cloth is on.
        animator.Set("IsClothApplied");
        _host.Play(0.1f);
        animator.Set("IsClothDragging", false);
        // Pleasure must outlast the end of the move: 0.8 seconds after the cloth was put on it
        // still plays, whatever the hero thought at first sight.
        _host.Play(0.7f);
        Assert.Equal("Pleased", Answer(animator));

        // A new move cuts the pleasure short. Without a cloth put on, its end leads straight back
        // to idle.
        animator.Set("IsClothDragging", true);
        _host.Play(0.1f);
        Assert.Equal(sight, Answer(animator));
        animator.Set("IsClothDragging", false);
        _host.Play(0.1f);
        Assert.Equal("Idle", Answer(animator));
    }

    [Fact]
    public void What_a_hidden_hero_heard_of_the_dressed_one_is_forgotten_on_the_stage()
    {
        var animator = Add(Friend.Make(HeroName.Cat, 1));
        // With its state kept, the animator still holds the triggers that are set while its object
        // is off.
        animator.KeepsState = true;
        animator.SceneObject.Active = false;
        foreach (var trigger in (string[])["Jump", "Bored", "Tap", "IsClothApplied"])
            animator.Set(trigger);

        animator.SceneObject.Active = true;
        Enter(animator, isDressed: false);
        // Looks at each frame by itself, since a forgotten trigger might show for a moment only.
        for (var i = 0; i < 30; i++)
        {
            _host.Frame();
            Assert.Contains(Answer(animator), (string[])["Reset", "Idle"]);
        }
    }

    [Fact]
    public void By_itself_it_does_all_three_things()
    {
        var animator = Add(Friend.Make(HeroName.Tiger, 1));
        var states = new HashSet<string>();
        // 600 steps of 0.2 seconds make two minutes. Each idle must turn up among the states
        // sampled, while further states do no harm.
        for (var i = 0; i < 600; i++)
        {
            _host.Play(0.2f);
            states.Add(animator.Current.StateName);
        }
        Assert.Superset(FriendAnimations.Of(HeroName.Tiger).Idles.Select(idle => idle.Name).ToHashSet(), states);
    }

    [Theory]
    [MemberData(nameof(Heroes))]
    public void Its_four_poses_differ_and_are_struck_within_half_a_second(HeroName hero)
    {
        var animator = Add(Friend.ForPhoto(hero, 1));
        var poses = new HashSet<string>();
        for (var i = 0; i < 4; i++)
        {
            // The index comes before the triggers, so that the pose they start is already the
            // chosen one.
            animator.Set("RandomBodyIndex", i);
            animator.Set("BodyEmotion");
            animator.Set("FaceEmotion");
            _host.Play(0.5f);
            var struck = Pose(animator);
            // Add returns false if an earlier pose looked the same, so four different texts are
            // needed.
            Assert.True(poses.Add(struck));
            _host.Play(1);
            // The pose must also be held: a second later no part may have moved, not even in the
            // face.
            Assert.Equal(struck, Pose(animator));
        }
    }

    private Animator Add(Friend friend)
    {
        _host.Root.Add(friend.Body);
        _host.Play(0.1f);
        return friend.Body.Get<Animator>()!;
    }

    /// <summary>As the heroes are set up whenever a room has come.</summary>
    private static void Enter(Animator animator, bool isDressed)
    {
        // One of the two room layers gets full weight and the other none, but both start again
        // from Reset.
        foreach (var (layer, isSeen) in ((int, bool)[])[(FriendStateMachine.StageLayer, !isDressed),
            (FriendStateMachine.DressingLayer, isDressed)])
        {
            animator.Layers[layer].Weight = isSeen ? 1 : 0;
            animator.PlayFrom("Reset", 0, layer);
        }
    }

    private static string Answer(Animator animator) => animator.Layers[FriendStateMachine.ReactionsLayer].StateName;

    /// <summary>Its face changes by itself.</summary>
    private static string Seen(Animator animator) => string.Join('\n', Parts(animator)
        .Select(part => part.Path).Where(path => !path.Contains("lids") && !path.Contains("mouth")));

    /// <summary>
    /// Takes in place and angle as well as the path, where Seen compares paths alone.
    /// </summary>
    private static string Pose(Animator animator) =>
        string.Join('\n', Parts(animator).Select(part => (part.Path, part.Transform.LocalPosition, part.Transform.Angle)));

    private static IEnumerable<SceneObject> Parts(Animator animator) =>
        animator.SceneObject.GetAllBelow<Renderer>().Select(picture => picture.SceneObject).Where(part => part.ActiveInTree);
}
