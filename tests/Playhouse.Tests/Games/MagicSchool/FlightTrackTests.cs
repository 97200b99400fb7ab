using Playhouse.Games.MagicSchool;

namespace Playhouse.Tests.Games.MagicSchool;

/// <summary>What passes the raccoon on its way.</summary>
public sealed class FlightTrackTests : FlightTests
{
    private const float HalfView = 10.7f;

    [Fact]
    public void The_way_goes_on_without_gaps_and_what_was_caught_comes_back_only_out_of_sight()
    {
        TakeOff();
        Running.Press((1200, 540));
        var replaced = 0;
        Flight.ReplaceTrackPiece.Add(() => replaced++);
        var foods = AllParts<CollectibleFood>();
        var pieces = AllParts<TrackPiece>();
        for (var seconds = 0; seconds < 15; seconds++)
        {
            Watch(1, () =>
            {
                // So that it never ends.
                Flight.ResetScore();
                var caught = foods.Where(food => food.IsCollected).ToArray();
                var next = foods.Where(food => !food.IsCollected && food.Transform.Position.X is > 0 and < HalfView)
                    .MinBy(food => food.Transform.Position.X);
                Running.Move((1200, next == null ? 540 : Camera.Main!.ToScreen(next.Transform.Position).Y), seconds: 0);
                Assert.DoesNotContain(caught, food => !food.IsCollected && MathF.Abs(food.Transform.Position.X) < HalfView);
            });
            var places = pieces.Select(piece => piece.Transform.Position.X).Order().ToArray();
            Assert.All(places.Zip(places[1..]), pair => Assert.Equal(30, pair.Second - pair.First, 0.6f));
            Assert.All(pieces, piece => Assert.True(piece.SceneObject.Active || MathF.Abs(piece.Transform.Position.X) > 29));
        }
        Assert.InRange(replaced, 5, 8);
        Assert.Contains(foods, food => food.IsCollected);
    }

    [Fact]
    public void A_piece_shows_each_of_its_things_before_any_comes_again()
    {
        OpenFlight();
        SceneObject[] things = [new("balloon") { Active = false }, new("cloud") { Active = false }, new("tower") { Active = false }];
        var piece = Scenes.Active.Root.Add("Piece").Add(new TrackPiece { entertainmentObjects = things });

        piece.CreateIndexOrders();
        var shown = new HashSet<SceneObject>();
        for (var i = 0; i < things.Length; i++)
        {
            piece.EnableRandomObjects();
            shown.Add(Assert.Single(things, thing => thing.Active));
            piece.DisableObjects();
        }
        Assert.Equal(things.Length, shown.Count);

        piece.EnableRandomObjects();
        Assert.Single(things, thing => thing.Active);
    }

    [Fact]
    public void A_caught_food_vanishes_and_stays_once_it_is_back()
    {
        OpenFlight();
        var food = Catch(1)._collectibleFoods[0];
        Running.Play(0.3f);
        Assert.Equal((0, false, true), (food.Transform.Scale.X, food._objectMainRenderer.Enabled, food.SceneObject.Active));

        Running.Play(1);
        food.InitObject();
        Running.Play(3);
        Assert.Equal((true, true, false), (food.SceneObject.Active, food._objectMainRenderer.Enabled, food.IsCollected));
        Assert.InRange(food.Transform.Scale.X, 1, 1.15f);

        food.DisableObject();
        Running.Play(3.3f);
        Assert.False(food.SceneObject.Active);
    }

    [Fact]
    public void Food_sways_as_far_to_the_left_as_to_the_right_of_how_it_is_to_be_seen()
    {
        TakeOff();
        Running.Press((100, 100));
        CollectibleFood? food = null;
        PlayUntil(() => (food = AllParts<CollectibleFood>().Find(food => food.SceneObject.ActiveInTree)) != null);
        var (left, right) = (0f, 0f);
        Watch(2.5f, () =>
        {
            var lean = food!._objectMainRenderer.Transform.Angles.Z - Flight.currentFood.rotation.Z;
            (left, right) = (MathF.Max(left, lean), MathF.Min(right, lean));
        });
        Assert.InRange(left, 8, 10.1f);
        Assert.InRange(right, -10.1f, -8);
    }

    [Fact]
    public void Sparks_are_used_again_once_they_are_out()
    {
        TakeOff();
        Catch(3);
        Running.Play(2.2f);
        Catch(2);
        Assert.Equal(3, AllParts<ParticleEmitter>().Count(emitter => emitter.SceneObject.Name == "Spark(copy)"));
    }

    [Fact]
    public void Clouds_drift_on_while_the_raccoon_is_stunned_and_come_again()
    {
        TakeOff();
        var clouds = Part<CloudsGenerator>();
        var cloud = clouds._clouds[0];
        HitCloud();
        cloud.Position = (-23.9f, 4);
        Running.Play(0.5f);
        Assert.Equal((0, 1), (TrackSpeed, clouds._currentSpeed));
        Assert.Equal(23.6f, cloud.Position.X, 0.05f);
    }
}
