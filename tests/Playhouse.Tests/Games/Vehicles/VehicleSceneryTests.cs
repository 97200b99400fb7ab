/*
 * Checks the moving scenery around the vehicles: clouds that come round again, objects that drift
 * and sway, animators, size feedback and a sky that changes color. Each test builds its objects in
 * a test host and steps through time or single frames, then compares positions, angles, scales or
 * colors. Several of these effects must return to a first state, on being switched off, finished
 * or destroyed, and the tests look for that as well as for the motion.
 */
using Playhouse.Games.Vehicles;

namespace Playhouse.Tests.Games.Vehicles;

public sealed class VehicleSceneryTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_cloud_that_is_left_behind_comes_in_again_ahead()
    {
        var camera = _host.Root.Add("Camera", new Camera());
        var cloud = _host.Root.Add("Cloud", at: (-21, 7, 5));
        // At -21 the cloud is more than 20 behind the camera, so it is put at 20 and then moves by
        // -6 / 60 = -0.1, to 19.9. Its height is kept.
        _host.Root.Add("Clouds",
            new CloudsGenerator { clouds = [cloud.Transform], cloudsSpawnRangeX = 20, speed = -6, initializeOnStart = true });

        _host.Frame();
        Assert.Equal((19.9f, 7), (cloud.Transform.Position.X, cloud.Transform.Position.Y));

        camera.Transform.Position = (-30, 0, -10);
        _host.Frame();
        // The range goes with the camera. At 19.9 the cloud is now too far on the other side, so
        // it goes to the near edge: -30 - 20 - 0.1 = -50.1.
        Assert.Equal(-50.1f, cloud.Transform.Position.X, 0.01f);
    }

    [Fact]
    public void Scenery_drifts_and_sways_about_the_place_where_it_was_put()
    {
        var buoy = _host.Root.Add("Buoy", at: (1, 2),
            new OnSelectionSceneAnimation { _moveOffset = (0.5f, 0), _moveTime = 1, _rotation = (0, 0, 10), _rotationTime = 1 });
        for (var visit = 0; visit < 3; visit++)
        {
            Assert.Equal((1, 2), (Vector2)buoy.Transform.Position);
            Assert.Equal(-10, Lean(buoy), 0.1f);
            _host.Play(1);
            Assert.Equal(1.5f, buoy.Transform.Position.X, 0.05f);
            Assert.Equal(10, Lean(buoy), 1f);
            // Switching off has to put the buoy back and stop its motion. Otherwise the next visit
            // would begin from 1.5 and the buoy would wander off by half a unit each time.
            buoy.Active = false;
            _host.Play(0.3f);
            buoy.Active = true;
        }
    }

    [Fact]
    public void It_starts_the_animators_before_the_one_that_is_missing()
    {
        var machine = new AnimatorMachine
        {
            Parameters = [Parameter.Bool("isOn"), Parameter.Bool("isOff", true), Parameter.Bool("other")],
            States = ["idle"],
        };
        var (first, last) = (new Animator(machine), new Animator(machine));
        _host.Root.Add("First", first);
        _host.Root.Add("Last", last);
        var crane = new OnSelectionSceneAnimation
        {
            _animators = [first, null, last],
            _parameters = ["isOn", "isOff"],
            _rotation = (0, 0, 10),
            _rotationTime = 1,
        };
        _host.Root.Add("Crane", crane);

        Assert.Equal((true, false, false), (first.GetBool("isOn"), first.GetBool("isOff"), first.GetBool("other")));
        Assert.False(last.GetBool("isOn"));
        Assert.False(crane.Enabled);
        Assert.Contains(_host.Entries, entry => entry.Text.Contains("Crane", StringComparison.Ordinal));
        // The component has disabled itself, so even the sway that needs no animator does not
        // begin.
        _host.Play(1);
        Assert.Equal(0, Lean(crane.SceneObject));
    }

    [Fact]
    public void Feedback_visits_each_size_for_an_equal_time_and_returns()
    {
        var thing = _host.Root.Add("Thing");
        var feedback = thing.Add(new FeedbackAnimation
        {
            _scalePoints = [(2, 1, 1), (1, 2, 1), (3, 3, 1)],
            _endWithStartScale = true,
            _feedbackDuration = 0.8f,
        });
        var done = false;
        feedback.PlayFeedback(() => done = true);
        foreach (var size in (Vector2[])[(2, 1), (1, 2), (3, 3)])
        {
            Assert.False(done);
            _host.Play(0.2f);
            Assert.Equal(size.X, thing.Transform.Scale.X, 0.3f);
            Assert.Equal(size.Y, thing.Transform.Scale.Y, 0.3f);
        }
        _host.Play(0.25f);
        Assert.Equal((true, Vector3.One), (done, thing.Transform.Scale));
    }

    [Fact]
    public void A_sky_turns_from_the_colors_it_has_reached_and_gets_its_first_ones_back()
    {
        var sprite = new SpriteRenderer { Material = new Material(Shaders.Gradient) };
        // The sky changes the renderer's own material, so this is the one to watch. _Color2 holds
        // the top color and _Color the bottom one.
        var material = sprite.OwnMaterial;
        material.SetColor("_Color", Color.White);
        material.SetColor("_Color2", Color.Black);
        var sky = _host.Root.Add("Sky", sprite).Add(new SkyView { sprite = sprite });
        _host.Frame();

        sky.ColorTo(toTopColor: Color.White, toBottomColor: Color.Black, time: 1);
        _host.Play(1);
        var halfway = material.GetColor("_Color2").R;
        Assert.InRange(halfway, 0.2f, 0.8f);
        // The second call comes while the first is still on its way. It must go on from the color
        // reached so far; starting from black again would show as a jump.
        sky.ColorTo(toTopColor: Color.White, toBottomColor: Color.Black, time: 1);
        _host.Frame();
        Assert.Equal(halfway, material.GetColor("_Color2").R, 0.05f);
        _host.Play(2.1f);
        Assert.Equal((Color.White, Color.Black), (material.GetColor("_Color2"), material.GetColor("_Color")));

        // Removing the component puts back the color that the material had before the first
        // change.
        sky.DestroyComponentNow();
        Assert.Equal(Color.Black, material.GetColor("_Color2"));
    }

    /// <summary>
    /// Brings the angle into -180 to 180, so that a lean of 350 degrees reads as -10 and can be
    /// compared on both sides of upright.
    /// </summary>
    private static float Lean(SceneObject thing) => MathF.IEEERemainder(thing.Transform.Angle, 360);
}
