/*
 * Watches the moving animals and vehicles over long stretches of play and checks that they stay
 * out of the home button's corner, off the bubbles and apart from each other. Travelers collects
 * the colliders of those on their way, and AssertWaysAreFree tests them against all three while
 * Watch lets time pass. The last test follows one fish to see that its picture faces the way it
 * moves.
 */
using Playhouse.Gameplay;
using Playhouse.Games.AnimalMixing;

namespace Playhouse.Tests.Games.AnimalMixing;

public sealed class LaneTests : AnimalGameTests
{
    [Theory]
    [InlineData("Creatures")]
    [InlineData("Homes")]
    [InlineData("Party")]
    [InlineData("Pantry")]
    [InlineData("Harbor")]
    [InlineData("Robot")]
    [InlineData("Bedtime")]
    public void Nothing_enters_the_corner_of_the_home_button_in_mid_play_or_in_the_celebration(string game)
    {
        Open(game);
        Storm(800);
        Watch(seconds: 20, AssertCornerIsFree);
        Scenes.Find<SceneController>()!.EnableFinalAnimation();
        Watch(seconds: 22, AssertCornerIsFree);
    }

    /// <param name="dropsAt">The x at which all flyers and boats are let go; by default anywhere.</param>
    [Theory]
    [InlineData("Homes", 1)]
    [InlineData("Homes", 2)]
    [InlineData("Homes", 3)]
    [InlineData("Harbor", 1)]
    [InlineData("Harbor", 2)]
    [InlineData("Harbor", 3)]
    [InlineData("Harbor", 4, -9.3f)]
    [InlineData("Harbor", 5, 0f)]
    [InlineData("Harbor", 6, 9.3f)]
    public void Travelers_keep_clear_of_the_corner_the_bubbles_and_each_other(string game, int seed, float? dropsAt = null)
    {
        // Set before the game opens, so that its chances and those of the test repeat for the same
        // seed.
        Running.Seed = seed;
        Open(game);
        var bubbles = Scenes.FindAll<Figure>().FindAll(figure => figure.SceneObject.Name == "bubble");
        Assert.NotEmpty(bubbles);
        for (var play = 0; play < 2; play++)
        {
            var things = Scenes.Find<SceneController>()!.SceneObject.GetAllBelow<DragToZone>(Search.All);
            // In the first play the wait is 0.1 seconds until two things are left, which crowds
            // the lanes; otherwise it is 2 to 12 seconds.
            for (var left = things.Count; left > 0; left--)
            {
                PlayUntil(() => Offered.Count > 0);
                var thing = Offered[0];
                var x = dropsAt ?? Chance.Range(-9.3f, game == "Homes" ? 5.9f : 9.3f);
                Running.Drag(At(thing.Collider.WorldBounds.Center), At((x, thing.Goal.Y)));
                // The first play is a hasty child's.
                Watch(seconds: play == 0 && left > 2 ? 0.1f : Chance.Range(2f, 12), () => AssertWaysAreFree(bubbles));
            }
            Watch(seconds: 90, () => AssertWaysAreFree(bubbles));
            // Makes sure that the watch above had something to see: all eight must be under way at
            // the end.
            Assert.Equal(8, Travelers().Count);
            Replay();
        }
    }

    [Fact]
    public void An_animal_looks_where_it_goes_and_answers_a_tap_on_the_way_back_too()
    {
        Open("Homes");
        var fish = Scenes.FindAll<DragAnimal>().Single(animal => animal.SceneObject.Name == "home-fish");
        // Drops whatever is offered until the fish itself is under way and no further right than
        // 5.5.
        do
        {
            PlayUntil(() => Offered.Count > 0);
            DragToGoal(Offered[0]);
        }
        while (!fish.IsRunning || fish.Transform.Position.X > 5.5f || fish.IsOnOffer);
        var picture = fish.SceneObject.GetBelow<Figure>()!.Transform;

        foreach (var way in (int[])[-1, 1, -1])
        {
            // For way -1 the picture must be mirrored, so that its own left points to the right in
            // the world. The fish must also be silent, or the sound checked after the tap could be
            // an older one.
            PlayUntil(() => picture.ToWorld((way, 0)).X - picture.ToWorld((0, 0)).X > 0.7f && !fish.Get<SoundSource>()!.IsPlaying);
            var x = picture.Position.X;
            Running.Play(0.5f);
            Assert.Equal(way, MathF.Sign(picture.Position.X - x));
            Running.Tap(At(picture.Position));
            Assert.True(fish.Get<SoundSource>()!.IsPlaying);
        }
    }

    private static void AssertWaysAreFree(List<Figure> bubbles)
    {
        var travelers = Travelers();
        foreach (var (i, traveler) in travelers.Index())
        {
            var (name, bounds) = (traveler.SceneObject.Name, traveler.WorldBounds);
            // The bounds are in the world and the corner is on the screen, so they are converted
            // first.
            if (Rect.Between(At(bounds.Min).Point, At(bounds.Max).Point).Overlaps(AroundCornerButton))
                Assert.Fail($"{name} is in the corner, at {bounds}");
            // Compares only with those later in the list, so each pair is tested once.
            if (travelers.Skip(i + 1).FirstOrDefault(traveler.Overlaps) is { } other)
                Assert.Fail($"{name} at {bounds} runs into {other.SceneObject.Name} at {other.WorldBounds}");
            // Bubbles shrunk to a tenth or less hide nothing and are ignored; the first one's
            // scale stands for all.
            if (bubbles.SelectMany(bubble => OutlineOf(bubble.SceneObject)).Any(traveler.Contains) && bubbles[0].Transform.Scale.X > 0.1f)
                Assert.Fail($"{name} is behind a bubble, at {bounds}");
        }
    }

    /// <summary>Where those that are on their way feel a touch.</summary>
    private static List<Collider> Travelers() =>
    [
        .. Scenes.FindAll<MoveTransport>()
            .SelectMany(traveler => traveler.SceneObject.GetAllBelow<Collider>())
            .Where(collider => collider.IsRunning && collider.Get<Figure>() != null),
    ];
}
