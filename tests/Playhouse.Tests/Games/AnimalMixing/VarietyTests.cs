using Playhouse.Gameplay;
using Playhouse.Games.AnimalMixing;

namespace Playhouse.Tests.Games.AnimalMixing;

/// <summary>No two plays look alike, and a touch changes the picture.</summary>
public sealed class VarietyTests : AnimalGameTests
{
    [Theory]
    [InlineData("Homes")]
    [InlineData("Party")]
    [InlineData("Pantry")]
    [InlineData("Harbor")]
    [InlineData("Robot")]
    [InlineData("Bedtime")]
    public void Whatever_has_other_colors_changes_them_with_each_replay(string game)
    {
        Open(game);
        for (var play = 0; play < 3; play++)
        {
            var before = Scenes.FindAll<SpriteRenderer>(Search.All).ToDictionary(picture => picture, picture => picture.Material);
            Scenes.Find<Celebration>(Search.All)!.Begin();
            Replay();
            // One of its colors is that of the drawing.
            var dyed = before.Where(picture => IsDye(picture.Value) || IsDye(picture.Key.Material)).ToList();
            Assert.NotEmpty(dyed);
            Assert.All(dyed, picture => Assert.NotEqual(picture.Value, picture.Key.Material));
        }

        static bool IsDye(Material? material) => material is { Shader.Name: "Dye" };
    }

    [Theory]
    [InlineData("Creatures")]
    [InlineData("Party")]
    [InlineData("Pantry")]
    [InlineData("Robot")]
    public void A_tap_that_slips_is_no_drop_and_leaves_the_thing_where_it_waits(string game)
    {
        Open(game);
        PlayUntil(() => Offered.Count > 0);
        Running.Play(1);
        var (thing, misses) = (Offered[0], 0);
        thing.Missed.Add(() => misses++);
        var place = (Vector2)thing.Transform.Position;

        Running.Drag(At(place), At(place + (0.3f, 0.2f)));
        Running.Play(1);

        Assert.Equal((0, true), (misses, thing.IsOnOffer));
        Assert.Equal(place, (Vector2)thing.Transform.Position);
    }

    [Fact]
    public void A_touched_garment_is_worn_and_then_gets_another_color()
    {
        Open("Pantry");
        var things = Scenes.FindAll<DraggableObject>(Search.All);
        while (things.Exists(thing => !thing.HasLanded))
        {
            PlayUntil(() => Offered.Count > 0 || IsCelebrating);
            if (Offered.Count > 0)
                DragToGoal(Offered[0]);
        }
        Running.Play(1);
        foreach (var garment in (string[])["shirt", "dress"])
        {
            Tap(garment);
            Assert.Equal($"pantry-{garment}", Worn().Name);
            var dye = DyeOf(Worn());
            Tap(garment);
            Assert.NotEqual(dye, DyeOf(Worn()));
        }

        void Tap(string garment) => Running.Tap(At(Scenes.Find($"{garment}-place")!.Transform.Position));

        static SceneObject Worn() =>
            Assert.Single(Scenes.Find<Outfit>()!.SceneObject.Find("costume")!.Transform.Children, child => child.SceneObject.Active)
                .SceneObject;

        static Material? DyeOf(SceneObject garment) => garment.GetBelow<SpriteRenderer>()!.Material;
    }
}
