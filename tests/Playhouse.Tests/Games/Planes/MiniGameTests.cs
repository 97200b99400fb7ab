using Playhouse.Games.Planes;

namespace Playhouse.Tests.Games.Planes;

/// <summary>The way from the flight into a game and back, without any game.</summary>
public sealed class MiniGameTests : IDisposable
{
    private static readonly AnimatorMachine _rests = new() { States = ["Rest"] };

    private readonly SkyRig _sky = new();
    private readonly MiniGameController _zone = new() { _minigameFov = 57, _planeExitOffset = (2, 1) };
    private readonly List<string> _told = [];

    public MiniGameTests()
    {
        _zone._buttonEnterObject = Button("Enter");
        _zone._buttonExitObject = Button("Exit");
        _zone._cameraTarget = _sky.Root.Add("Target", at: (100, 14));
        _zone._onMinigameInit.Add(() => _told.Add("in"));
        _zone._onMinigameExit.Add(() => _told.Add("out"));
        _sky.Root.Add("Zone", at: (100, 14), new BoxCollider { Size = (40, 38), IsTrigger = true }, _zone);
        _sky.Plane.SetMode(PlaneMode.Autopilot);
        _sky.Play(0.1f);
    }

    private bool IsOffered => _zone._buttonEnterObject.Active;

    public void Dispose() => _sky.Dispose();

    [Fact]
    public void Only_the_plane_is_offered_a_game_and_only_while_it_is_there()
    {
        var bird = _sky.Root.Add("Bird", new Body { Kind = BodyKind.Kinematic }, new BoxCollider());
        bird.Transform.Position = (100, 14, 0);
        _sky.Play(0.1f);
        Assert.False(IsOffered);
        FlyTo(95);
        Assert.True(IsOffered);
        FlyTo(0);
        Assert.False(IsOffered);
    }

    [Fact]
    public void The_plane_waits_unseen_and_comes_back_beside_the_game()
    {
        FlyTo(95);
        FlyTo(0);
        FlyTo(95);
        Click(_zone._buttonEnterObject);
        _zone.Init();
        _sky.Play(0.3f);
        Assert.Equal((false, false, true), (_sky.Plane.SceneObject.Active, IsOffered, _zone._buttonExitObject.Active));
        Assert.Equal((100, 14), (Vector2)_sky.Camera.Transform.Position);

        Click(_zone._buttonExitObject);
        _zone.Exit();
        Assert.Equal((true, (102, 15)), (_sky.Plane.SceneObject.Active, (Vector2)_sky.Plane.Transform.Position));
        Assert.Equal(["in", "out"], _told);
        Assert.True(_sky.Plane.IsFree);
        Assert.False(_zone._buttonExitObject.Active);
    }

    [Fact]
    public void A_plane_that_was_flung_away_before_the_game_can_be_steered_after_it()
    {
        FlyTo(95);
        _sky.Plane.EnablePlane(PlaneMode.Turbo, 20, PlaneMode.Autopilot, delayToSetMode: 0.5f);
        _zone.Init();
        _sky.Play(1);
        _zone.Exit();
        _sky.Play(0.1f);
        Assert.Equal(PlaneMode.Autopilot, _sky.Plane.Mode);
    }

    [Fact]
    public void Nobody_is_taken_out_of_somebody_elses_hands()
    {
        FlyTo(95);
        _sky.Plane.TryHold(_sky.Root.Add(new Passenger()));
        _zone.Init();
        Assert.Equal((true, 0), (_sky.Plane.SceneObject.Active, _told.Count));
    }

    [Fact]
    public void A_scene_that_ends_in_the_game_leaves_the_plane_whole()
    {
        FlyTo(95);
        _zone.Init();
        _zone.SceneObject.Destroy();
        _sky.Play(0.1f);
        Assert.Equal((true, true), (_sky.Plane.SceneObject.Active, _sky.Plane.IsFree));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Only_animators_that_always_keep_their_state_do_so_after_the_game(bool isSceneEnded)
    {
        Animator[] animators = [new(_rests) { KeepsState = true }, new(_rests)];
        foreach (var animator in animators)
            _sky.Plane.SceneObject.Add("Part", animator);

        _zone.Init();
        Assert.Equal([true, true], animators.Select(static animator => animator.KeepsState));

        if (isSceneEnded)
            _zone.SceneObject.Destroy();
        else
            _zone.Exit();

        _sky.Play(0.1f);
        Assert.Equal([true, false], animators.Select(static animator => animator.KeepsState));
    }

    private static void Click(SceneObject button) => button.Get<Button>()!.Click();

    private SceneObject Button(string name)
    {
        var button = _sky.Root.Add(name, new Button());
        button.Active = false;
        return button;
    }

    private void FlyTo(float x)
    {
        _sky.Plane.Transform.Position = (x, 14, 0);
        _sky.Play(0.1f);
    }
}
