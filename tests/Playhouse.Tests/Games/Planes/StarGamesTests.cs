using Playhouse.Gameplay;
using Playhouse.Games.Planes;

namespace Playhouse.Tests.Games.Planes;

/// <summary>Figures of stars: caught in any order, or collected one after the other.</summary>
public sealed class StarGamesTests : IDisposable
{
    private readonly SkyRig _sky = new();

    public void Dispose() => _sky.Dispose();

    [Fact]
    public void A_trick_counts_each_star_once_and_begins_anew_with_its_next_visit()
    {
        var picture = new SpriteRenderer();
        var fade = new ConstelationFadeController { _spriteRenderers = [picture], _tweenDuration = 0.1f };
        var trick = new TrickController { _constelationFadeController = fade };
        var figure = new SceneObject("Trick", picture, fade, trick);
        for (var i = 0; i < 3; i++)
            trick._stars.Add(AddStar(figure, trick));
        _sky.Root.Add(figure);
        foreach (var (star, shown) in trick._stars.Zip([0, 0.5f, 1]))
        {
            for (var contact = 0; contact < 3; contact++)
                star.OnTriggerEnter(_sky.PlaneCollider);
            _sky.Play(0.5f);
            Assert.Equal((shown, false), (picture.Color.A, star.star.Active));
        }
        figure.Active = false;
        figure.Active = true;
        Assert.Equal(0, picture.Color.A);
        Assert.All(trick._stars, static star => Assert.True(star.star.Active));
    }

    [Fact]
    public void A_figure_is_collected_in_its_order_and_the_last_star_brings_the_next_figure()
    {
        var shapes = new RandomEnableChildren { _lastStarIndex = 2 };
        var root = new SceneObject("Shapes", shapes);
        shapes._childObjects = [AddShape(root), AddShape(root)];
        _sky.Root.Add(root);
        _sky.Frame();
        var first = Shown();
        Touch(first, 1);
        Assert.True(first.Transform.Children[1].SceneObject.Active);
        Touch(first, 0);
        Assert.False(first.Transform.Children[0].SceneObject.Active);
        Touch(first, 1);
        Assert.NotEqual(first, Shown());
        Touch(Shown(), 0);
        Touch(Shown(), 1);
        Assert.Equal(first, Shown());
        Assert.All(first.Transform.Children, static star => Assert.True(star.SceneObject.Active));

        SceneObject Shown() => shapes._childObjects.Single(static shape => shape.Active);

        void Touch(SceneObject shape, int star) => shape.Transform.Children[star].Get<StarIdentify>()!.OnTriggerEnter(_sky.PlaneCollider);
    }

    [Fact]
    public void A_star_that_becomes_the_next_one_while_the_plane_is_there_is_taken_along()
    {
        var shapes = new RandomEnableChildren { _lastStarIndex = 2 };
        var root = new SceneObject("Shapes", shapes);
        shapes._childObjects = [AddShape(root)];
        _sky.Root.Add(root);
        _sky.Frame();
        var (first, second) = (StarOf(root, 0), StarOf(root, 1));
        var refused = 0;
        second._isNotNext.Add(() => refused++);
        second.OnTriggerEnter(_sky.PlaneCollider);
        second.OnTriggerStay(_sky.PlaneCollider);
        Assert.Equal((1, true), (refused, second.SceneObject.Active));
        first.Touch();
        Assert.Equal(second.Transform, shapes.MissingStar);
        second.OnTriggerStay(_sky.PlaneCollider);
        Assert.Equal(0, shapes._lastCollctedStarIndex);

        static StarIdentify StarOf(SceneObject shapes, int index) => shapes.Transform.Children[0].Children[index].Get<StarIdentify>()!;
    }

    [Theory]
    [InlineData(1, 80)]
    [InlineData(-1, 80)]
    [InlineData(1, 40)]
    public void An_unfinished_picture_comes_before_the_plane_again_with_a_missing_star_on_its_way(int side, float height)
    {
        var view = new SceneObject("View");
        var trick = new TrickController { _constelationFadeController = view.Add(new ConstelationFadeController()) };
        view.Add(trick);
        for (var i = 0; i < 2; i++)
            trick._stars.Add(AddStar(view, trick, at: (i * 3, i * 3)));
        var picture = _sky.Root.Add(new SceneObject("Picture", new StarPictureRespawner { _view = view.Transform }, view), at: (0, height));
        _sky.Plane.SetMode(PlaneMode.Manual);
        _sky.Plane.Direction = (side, 0);
        trick._stars[0].InteractionAnimation();
        LeaveBehind();
        var isAhead = (picture.Transform.Position.X - _sky.Plane.Transform.Position.X) * side > 0;
        Assert.Equal(height > 60, isAhead);
        if (!isAhead)
            return;
        Assert.Equal(height, trick._stars[1].Transform.Position.Y, 0.01f);

        trick._stars[1].InteractionAnimation();
        LeaveBehind();
        Assert.True((picture.Transform.Position.X - _sky.Plane.Transform.Position.X) * side < 0);

        void LeaveBehind()
        {
            _sky.Plane.Transform.Position = picture.Transform.Position with { Y = height } + (30 * side, 0, 0);
            _sky.Frame();
        }
    }

    [Theory]
    [InlineData(1, false)]
    [InlineData(2, true)]
    public void The_last_stars_follow_a_plane_that_has_caught_most_of_them(int caught, bool isWhole)
    {
        var view = new SceneObject("View");
        var trick = new TrickController { _constelationFadeController = view.Add(new ConstelationFadeController()) };
        view.Add(trick);
        for (var i = 0; i < 4; i++)
            trick._stars.Add(AddStar(view, trick, at: (i, 6)));
        var picture = _sky.Root.Add(new SceneObject("Picture", new LastStars { _view = view.Transform }, view), at: (0, 80));
        _sky.Plane.SetMode(PlaneMode.Manual);
        _sky.Plane.Direction = (1, 0);
        for (var i = 0; i < caught; i++)
            trick._stars[i].InteractionAnimation();
        _sky.Plane.Transform.Position = (12, 80, 0);
        _sky.Play(1);
        Assert.Equal(isWhole, trick.MissingStar == null);
        picture.Active = false;
        Assert.Equal([0, 1, 2, 3], trick._stars.Select(static star => star.Transform.LocalPosition.X));
    }

    [Fact]
    public void One_constellation_at_a_time_stands_in_its_band_and_they_take_turns()
    {
        var sky = _sky.Root.Add("Constellations", at: (0, 0, 90));
        sky.Add(new ConstellarSpawner
        {
            _camera = _sky.Camera,
            _spawnContainer = sky,
            _awayDistance = 300,
            cameraYMin = 60,
            spawnInterval = 1,
            _templates = [MakeConstellation("a"), MakeConstellation("b")],
        });
        _sky.LookFrom(0, 60);
        Assert.Empty(Out());
        _sky.LookFrom(0, 61);
        Assert.Equal("a(copy)", Assert.Single(Out()));
        _sky.Play(3);
        Assert.Single(Out());
        _sky.LookFrom(2000, 61);
        _sky.Play(1.5f);
        Assert.Equal("b(copy)", Assert.Single(Out()));

        IEnumerable<string> Out() =>
            sky.Transform.Children.Where(static child => child.SceneObject.Active).Select(static child => child.SceneObject.Name);
    }

    [Fact]
    public void A_constellation_sinks_back_only_while_an_unfinished_picture_of_stars_is_before_it()
    {
        var constellation = new UiGroup();
        _sky.Root.Add("Constellation", at: (0, 80, 90), constellation, new ConstellarFade { _group = constellation });
        var picture = new SpawnedObject();
        _sky.Root.Add("Picture", at: (15, 80), picture);
        picture.Init(_sky.Camera, new SpawnItem(new Template("Picture", static () => new SceneObject("Picture"))) { room = 16 }, 45, "");
        SkyObjectRegistry.Current.Things.Add(picture);
        _sky.LookFrom(0, 80);
        _sky.Play(1);
        Assert.Equal(1, constellation.Alpha);

        picture.Transform.Position = (5, 80, 0);
        _sky.Play(1);
        Assert.Equal(0.25f, constellation.Alpha);

        // Finished, it flies along above the plane, and is smaller.
        picture.Transform.Position = (0, 86, 0);
        picture.Transform.Scale = (0.5f, 0.5f, 1);
        _sky.Play(2);
        Assert.Equal(1, constellation.Alpha);
    }

    [Fact]
    public void An_asteroid_that_was_knocked_far_away_meets_nobody_and_is_back_when_the_field_comes_again()
    {
        var body = new Body { GravityFactor = 0 };
        var collider = new CircleCollider();
        var field = new SceneObject("Field");
        var asteroid = field.Add("Asteroid", at: (3, 0), body, collider);
        field.Add(new AsteroidsController { asteroids = [body], asteroidsArray = [asteroid] });
        _sky.Root.Add(field, at: (50, 50));
        _sky.Play(0.1f);
        asteroid.Get<AsteroidPart>()!.StartDistanceCheck();
        body.Velocity = (40, 0);
        _sky.Play(0.4f);
        Assert.True(collider.Enabled);
        _sky.Play(0.3f);
        Assert.False(collider.Enabled);
        field.Active = false;
        field.Active = true;
        _sky.Play(0.1f);
        Assert.True(collider.Enabled);
        Assert.Equal(3, asteroid.Transform.LocalPosition.X, 0.1f);
    }

    [Fact]
    public void An_asteroid_falls_once_for_a_plane_that_comes_again_too_soon()
    {
        var falling = _sky.Root.Add("Falling", new SceneObject("Picture"));
        falling.Active = false;
        var asteroid = new FallingAsteroid
        {
            _picture = falling.Transform.Children[0],
            _sound = falling.Add(new Playhouse.Games.Garage.Sound()),
            _duration = 1,
        };
        asteroid.SetOffsets((-8, 6), (8, -6));
        falling.Add(asteroid);
        var place = new AsteroidSpawner { _asteroid = asteroid, _updateDelay = 2 };
        _sky.Root.Add(place);
        _sky.Play(2.1f);
        place.OnTriggerEnter(_sky.PlaneCollider);
        Assert.True(falling.Active);
        _sky.Play(1.2f);
        Assert.False(falling.Active);
        place.OnTriggerEnter(_sky.PlaneCollider);
        Assert.False(falling.Active);
    }

    private static Template MakeConstellation(string name) => new(name, () => new SceneObject(name, new ConstellationSpawnedObject()));

    private static SceneObject AddShape(SceneObject shapes)
    {
        var shape = shapes.Add("Shape");
        shape.Active = false;
        for (var i = 1; i <= 2; i++)
            shape.Add($"Star {i}", new StarIdentify { _starIndex = i });
        return shape;
    }

    private static StarController AddStar(SceneObject figure, TrickController trick, Vector3 at = default)
    {
        var star = new StarController { _trickController = trick };
        var thing = figure.Add("Star", at, new CircleCollider { IsTrigger = true });
        star.star = thing.Add("Picture");
        thing.Add(star);
        thing.Add(new TouchReaction { _reaction = star.InteractionAnimation });
        return star;
    }
}
