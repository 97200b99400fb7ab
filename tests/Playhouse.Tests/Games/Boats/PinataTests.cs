using Playhouse.Games.Boats;

namespace Playhouse.Tests.Games.Boats;

/// <summary>The paper star, hit by a finger.</summary>
public sealed class PinataTests : IDisposable
{
    private const float TopOfHeap = 3;

    private readonly RouteRig _route = new(ConstantsBoat.portDino, seed: 1);
    private readonly Island _island;

    public PinataTests() => _island = _route.Visit("pinata").Get<Island>()!;

    private static PinataController Star => Scenes.Find<PinataController>()!;

    public void Dispose() => _route.Dispose();

    [Fact]
    public void It_swings_from_side_to_side_hangs_by_its_rope_and_rests_as_before_once_the_island_is_closed()
    {
        var rest = Star.Transform.LocalPosition;
        Star.PinataClick();
        _route.Play(0.5f);
        Assert.Equal(rest, Star.Transform.LocalPosition);

        Open();
        foreach (var side in (int[])[1, -1])
        {
            Star.PinataClick();
            _route.Play(0.25f);
            Assert.InRange(side * Star.Get<Body>()!.Velocity.X, 0.5f, 8);
            _route.Play(6);
            Assert.InRange(Star.Transform.LocalPosition.Length, rest.Length * 0.97f, rest.Length * 1.03f);
        }

        Star.PinataClick();
        _route.Play(0.2f);
        _island.Close();
        _route.Play(1);
        Assert.Equal(rest, Star.Transform.LocalPosition);
        Assert.Equal(Quaternion.Identity, Star.Transform.LocalRotation);
    }

    [Fact]
    public void Toys_fall_out_at_the_first_hit_the_twelfth_and_in_pairs_at_strong_ones_and_sweets_at_each_other_one()
    {
        Open();
        var toys = _island.objects;
        // None of them is one too many.
        _island.objectsMaxCount = 50;
        var counts = new List<(int Toys, int Sweets)>();
        for (var hit = 1; hit <= 24; hit++)
        {
            Star.PinataClick();
            Star.PinataClick();
            _route.Play(0.4f);
            var fallen = toys.Children.Count(static toy => toy.SceneObject.Name.StartsWith("toy"));
            counts.Add((fallen, toys.Children.Count - fallen));
        }
        // The second click of each pair comes too soon.
        Assert.Equal([(1, 0), (1, 1), (1, 2)], counts[..3]);
        Assert.Equal((1, 3, 3), (counts[10].Toys, counts[11].Toys, counts[21].Toys));
        Assert.All(toys.Children, static toy => Assert.True(toy.Get<ObjectDrag>() is { isActive: true, willDestroy: true }));
        _route.Play(3);
        Assert.All(toys.Children, static toy => Assert.InRange(toy.Position.Y, SeaScene.WaterLine - 0.8f, TopOfHeap));
    }

    private void Open()
    {
        _island.Open();
        _route.Play(0.6f);
    }
}
